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

    /// <summary>A slot with chances for several cards stands for all of them.</summary>
    public int CountPlayers() => Slots()
        .Where(static slot => (ZavoConstants.PackItemsServer)slot.itemID
            is ZavoConstants.PackItemsServer.SelectedPlayer or ZavoConstants.PackItemsServer.RandomPlayer)
        .Sum(static slot => Math.Max(1, slot.packData.Count));
}
