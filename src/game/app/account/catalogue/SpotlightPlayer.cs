namespace Zavo;

/// <summary>A footballer on offer in the spotlight.</summary>
public sealed class SpotlightPlayer
{
    public int PlayerID;

    /// <summary>In credits.</summary>
    public int Cost;

    public int CashCost;
    public bool Purchased;
    public PlayerData? PlayerData;
}
