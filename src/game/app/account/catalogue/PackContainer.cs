namespace Zavo;

/// <summary>All packs that there are.</summary>
public sealed class PackContainer
{
    [JsonProperty("Tutorial")]
    public List<PackData> TutorialPacks = [];

    [JsonProperty("Bronze")]
    public List<PackData> BronzePacks = [];

    [JsonProperty("Silver")]
    public List<PackData> SilverPacks = [];

    [JsonProperty("Gold")]
    public List<PackData> GoldPacks = [];

    [JsonProperty("Diamond")]
    public List<PackData> DiamondPacks = [];

    [JsonProperty("Seasonal")]
    public List<PackData> SeasonalPacks = [];

    [JsonProperty("Custom")]
    public List<PackData> CustomPacks = [];
}
