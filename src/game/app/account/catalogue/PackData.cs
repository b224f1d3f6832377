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

public sealed class PackData
{
    public string? Tier;
    public DateTime updatedAt, createdAt;
    public string? SK, Description, PK, Type;
    public PackMetaDataContainer? MetaData;
    public string? ImageReference, AssetReference, Name;
    public List<int> PossiblePlayers = [];

    /// <summary>The pack that a product of the shop sells.</summary>
    public static PackData? Of(Product product) =>
        product.metaData is { PK: { } group, SK: { } key } && key.Split('#') is [_, var tier, var id, ..]
        ? StaticData.GetPackDataByTypeAndID(group, tier, id)
        : null;

    /// <summary>The first entry of a slot describes it.</summary>
    public IEnumerable<PackContents> Slots() => MetaData?.Contents.SelectMany(static slot => slot.Take(1)) ?? [];

    /// <summary>A slot with chances for several cards stands for all of them.</summary>
    public int CountPlayers() => Slots()
        .Where(static slot => (ZavoConstants.PackItemsServer)slot.itemID
            is ZavoConstants.PackItemsServer.SelectedPlayer or ZavoConstants.PackItemsServer.RandomPlayer)
        .Sum(static slot => Math.Max(1, slot.packData.Count));
}

public sealed class PackContents
{
    /// <summary>One of <see cref="ZavoConstants.PackItemsServer"/>.</summary>
    public int itemID;

    public int chance;

    /// <summary>For each card, card type to the chance, 0 to 1, that it is one.</summary>
    public List<OrderedDictionary<int, float>> packData = [];

    public int PlayerID = -1, CosmeticID = -1, CosmeticType = -1;
}

public sealed class PackMetaDataContainer
{
    public List<List<PackContents>> Contents { get; set; } = [];
}

public sealed class PackCardFilters
{
    public List<int> CardType { get; set; } = [];
}

public sealed class CardTypeCriteria
{
    public int MaxLevel { get; set; }
    public int TotalPlayerCount { get; set; }
}
