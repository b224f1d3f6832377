namespace Zavo;

/// <summary>
/// The account's new values after a reply. They are totals; -1 or an empty list says that the reply left it alone.
/// </summary>
public sealed class PackUpdatedData : PackCosmetics
{
    [JsonProperty("Credits")]
    public long PremiumCurrency = -1;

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
}
