/*
 * Carries the season pass's yield after a match, read from JSON under the server's keys, and the
 * points behind it. The fields start at 0 or empty, so a key absent from the reply makes its Has
 * method answer false. Callers ask these methods before they show or apply a part.
 */
namespace Zavo;

/// <summary>What the season pass gave after a match. Currencies are new totals, and 0 says that nothing changed.</summary>
public sealed class AfterMatchBattlePassData
{
    [JsonProperty("Zavo_Cash")]
    public long FreeCurrency;

    [JsonProperty("Credits")]
    public int PremiumCurrency;

    /// <summary>
    /// The JSON name differs from the field's, so renaming the field is harmless but changing the
    /// attribute loses the data.
    /// </summary>
    [JsonProperty("Zavo_Players")]
    public OrderedDictionary<int, Player> UpdatedOrNewPlayers = [];

    [JsonProperty("Zavo_Packs")]
    public OrderedDictionary<string, int> Packs = [];

    [JsonProperty("Cosmetics_Badges")]
    public List<int> Badges = [];

    [JsonProperty("Cosmetics_Banners")]
    public List<int> Banners = [];

    [JsonProperty("Cosmetics_Kits")]
    public List<int> Kits = [];

    public bool HasKits() => Kits.Count > 0;
    public bool HasBanner() => Banners.Count > 0;
    public bool HasBadges() => Badges.Count > 0;
    public bool HasPacks() => Packs.Count > 0;
    public bool HasNewOrUpdatedPlayers() => UpdatedOrNewPlayers.Count > 0;
    public bool HasFreeCurrency() => FreeCurrency != 0;
    public bool HasPremiumCurrency() => PremiumCurrency != 0;
}

/// <summary>The season-pass points of one match.</summary>
public sealed class BattlePassData
{
    public int BPXPAdded, BPLevelUpAmt;
    /// <summary>
    /// Starts as an object, so without a breakdown in the reply its points read as 0.
    /// </summary>
    public BPXPDetailed BPXPDetailed = new();

    public override string ToString() => $"BattlePassData: BPXPAdded: {BPXPAdded} BPLevelUpAmt: {BPLevelUpAmt}";
}

public sealed class BPXPDetailed
{
    public int playGameXP, matchResultXP, cleanSheetXP, goalXP;
}
