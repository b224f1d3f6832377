namespace Zavo;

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
}
