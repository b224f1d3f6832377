/*
 * Carries both sides' statistics, home first; a swapped pair still compiles.
 */
namespace ME.MatchdayEvent;

public sealed class LiveUpdateStats(cTeamStats homeStats, cTeamStats awayStats) : MatchdayEventBase
{
    public cTeamStats homeStats { get; } = homeStats;
    public cTeamStats awayStats { get; } = awayStats;
}
