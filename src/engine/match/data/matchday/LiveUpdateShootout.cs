/*
 * Carries this match's score, the first leg and the shoot-out in one message.
 */
namespace ME.MatchdayEvent;

/// <summary>
/// Six of the eight parameters are ints, so a swapped pair still compiles; named arguments make a
/// call easier to check.
/// </summary>
public sealed class LiveUpdateShootout(
    bool hasShootout, int homeScore, int awayScore, bool isSecondLeg, int firstLegHomeScore, int firstLegAwayScore,
    int homeShootoutScore, int awayShootoutScore) : MatchdayEventBase
{
    public bool hasShootout { get; } = hasShootout;
    public int homeScore { get; } = homeScore;
    public int awayScore { get; } = awayScore;
    public bool isSecondLeg { get; } = isSecondLeg;
    public int firstLegHomeScore { get; } = firstLegHomeScore;
    public int firstLegAwayScore { get; } = firstLegAwayScore;
    public int homeShootoutScore { get; } = homeShootoutScore;
    public int awayShootoutScore { get; } = awayShootoutScore;
}
