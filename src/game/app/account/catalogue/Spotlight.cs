namespace Zavo;

public sealed class Spotlight
{
    public int SpotlightRefreshCount;
    public long SpotlightRefreshTimer;
    public List<SpotlightPlayer> SpotlightPlayer = [];
}

/// <summary>A footballer on offer in the spotlight.</summary>
public sealed class SpotlightPlayer
{
    public int PlayerID;

    /// <summary>In credits.</summary>
    public int Cost;

    public int CashCost;
    public bool Purchased;
    public PlayerData? PlayerData;

    /// <summary>With both prices he is sold for cash.</summary>
    [JsonIgnore]
    public bool IsForCash => CashCost >= 1;

    [JsonIgnore]
    public int Price => IsForCash ? CashCost : Cost;
}
