namespace Zavo;

public sealed class PackContents
{
    /// <summary>One of <see cref="ZavoConstants.PackItemsServer"/>.</summary>
    public int itemID;

    public int chance;

    /// <summary>For each card, card type to the chance, 0 to 1, that it is one.</summary>
    public List<OrderedDictionary<int, float>> packData = [];

    public int PlayerID = -1, CosmeticID = -1, CosmeticType = -1;
}
