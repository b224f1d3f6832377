namespace Zavo;

/// <summary>Travels on the match day's own bus.</summary>
public sealed class OpponentFoundEvent(TeamData opponentTeamData) : MatchdayEventBase
{
    public TeamData OpponentTeamData { get; } = opponentTeamData;
}
