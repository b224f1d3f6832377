/*
 * Carries an outgoing emote's number and picture, which may be null.
 */
namespace Zavo;

public sealed class MatchDayEmoteSendEvent(Picture? selectedSprite, int emoteID) : MatchdayUIEventBase
{
    public readonly Picture? SelectedSprite = selectedSprite;
    public readonly int EmoteID = emoteID;
}
