/*
 * Asks for the club level animation, handing over the new level.
 */
namespace Zavo;

public sealed class ClubLevelCompletedAnimationEvent(int newClubLevel) : AnimationEvent
{
    public readonly int newClubLevel = newClubLevel;
}
