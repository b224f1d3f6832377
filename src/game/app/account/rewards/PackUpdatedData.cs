namespace Zavo;

/// <summary>
/// The account's new values after a reply. They are totals; -1 or an empty list says that the reply left it alone.
/// </summary>
public sealed class PackUpdatedData
{
    [JsonProperty("Credits")]
    public long PremiumCurrency = -1;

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

    [JsonProperty("Zavo_Packs")]
    public OrderedDictionary<string, int> Packs = [];

    public Dictionary<int, TimedPack> TimedPacks = [];

    [JsonProperty("Zavo_Cash")]
    public long FreeCurrency = -1;

    [JsonProperty("Zavo_Players")]
    public OrderedDictionary<int, Player> UpdatedOrNewPlayers = [];

    [JsonProperty("Zavo_BattlePass")]
    public UsersBattlePass? usersBattlePass;

    [JsonProperty("Club_Value")]
    public int ClubValue = -1;

    [JsonProperty("Cosmetics_Bundles")]
    public List<int> CosmeticsBundles = [];
}
