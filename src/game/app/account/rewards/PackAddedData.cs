namespace Zavo;

/// <summary>What a reply added to the account, as amounts.</summary>
public sealed class PackAddedData
{
    public long FreeCurrency, PremiumCurrency;

    [JsonProperty("packIDS")]
    public OrderedDictionary<string, int>? PackIDS;

    /// <summary>Player id to the number of his cards.</summary>
    [JsonProperty("playerRecievedAmount")]
    public OrderedDictionary<int, int>? PlayersReceivedAmounts;

    [JsonProperty("Cosmetics_Badges")]
    public List<int> CosmeticsBadges = [];

    [JsonProperty("Cosmetics_Banners")]
    public List<int> CosmeticsBanners = [];

    [JsonProperty("Cosmetics_Kits")]
    public List<int> CosmeticsKits = [];

    [JsonProperty("Cosmetics_StadiumCornerFlags")]
    public List<int> CosmeticsCornerFlags = [];

    [JsonProperty("Cosmetics_StadiumPitchStyles")]
    public List<int> CosmeticsPitchStyles = [];

    [JsonProperty("Cosmetics_StadiumSeats")]
    public List<int> CosmeticsSeats = [];

    [JsonProperty("Cosmetics_Bundles")]
    public List<int> CosmeticsBundles = [];

    public BattlePassData battlepass = new();
    public OrderedDictionary<int, Player> updatedPlayers = [];
}
