namespace Zavo;

/// <summary>The ids of what a club can wear and show, as replies list them.</summary>
public abstract class PackCosmetics
{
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
}
