namespace Zavo;

/// <summary>What a reply added to the account, as amounts.</summary>
public sealed class PackAddedData : PackCosmetics
{
    public long FreeCurrency, PremiumCurrency;

    /// <summary>Given as such, without that of cards the club had before.</summary>
    public long ClubValue;

    [JsonProperty("packIDS")]
    public OrderedDictionary<string, int>? PackIDS;

    /// <summary>Player id to the number of his cards.</summary>
    [JsonProperty("playerRecievedAmount")]
    public OrderedDictionary<int, int>? PlayersReceivedAmounts;

    public BattlePassData battlepass = new();
    public OrderedDictionary<int, Player> updatedPlayers = [];
}
