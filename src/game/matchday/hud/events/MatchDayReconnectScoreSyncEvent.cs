/*
 * Carries both scores, so that receivers can set them outright.
 */
namespace Zavo;

public sealed class MatchDayReconnectScoreSyncEvent(int homeScore, int awayScore) : MatchdayUIEventBase
{
    public readonly int HomeScore = homeScore;
    public readonly int AwayScore = awayScore;
}
