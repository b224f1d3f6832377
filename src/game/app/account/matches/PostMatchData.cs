namespace Zavo;

/// <summary>What the pages after a match show.</summary>
public sealed class PostMatchData
{
    public FixtureInformation.FixtureData? fixtureInfo;
    public cTeamStats? homeTeamStats, awayTeamStats;
    public TeamData? oppTeamData;
    public PlayerData? momPlayerData;
    public bool userAtHome;

    /// <summary>
    /// Stays at its start value for the matches against the league's clubs, which is what their rewards ask for.
    /// </summary>
    public ZavoConstants.MatchType matchType;

    public MatchdayFixture? fixture;
    public List<UIMatchEvent>? matchEvents;
    public int DivisionID;
}
