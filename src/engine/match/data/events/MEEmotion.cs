/*
 * Fixes a number for each emotion; the converter's key table lists "emotion" as an int.
 */
namespace ME;

public enum MEEmotion
{
    Angry = 0, Disappointed = 1, Frustrated = 2, Happy = 3, Relieved = 4, Sad = 5, Surprised = 6, Denial = 7,
}
