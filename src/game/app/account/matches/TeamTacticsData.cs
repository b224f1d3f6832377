namespace Zavo;

public sealed class TeamTacticsData
{
    public int FormationID;

    /// <summary>In the order of the formation's places, then the substitutes.</summary>
    public Player?[]? Lineup;
}
