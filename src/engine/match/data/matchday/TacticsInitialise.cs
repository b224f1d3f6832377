/*
 * Hands over the match tactics and the player statistics array, which isn't copied.
 */
namespace ME.MatchdayEvent;

public sealed class TacticsInitialise(cTactics matchTactics, cPlayerStats[] playerStats) : MatchdayEventBase
{
    public cTactics matchTactics { get; } = matchTactics;
    public cPlayerStats[] playerStats { get; } = playerStats;
}
