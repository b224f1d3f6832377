namespace Zavo;

public sealed class TopScorer
{
    public int GoalsScored;
    public PlayerData? PlayerData;
}
