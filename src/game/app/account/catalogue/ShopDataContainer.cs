namespace Zavo;

/// <summary>What stands behind a product of the shop.</summary>
public sealed class ShopDataContainer
{
    /// <summary>A cosmetic's id, or a pack's key, whose second and third parts are its tier and id.</summary>
    public string? SK { get; set; }

    /// <summary>For a pack, the group that holds it.</summary>
    public string? PK { get; set; }

    public string? SubType { get; set; }
    public string? Table { get; set; }
    public bool UseDivision { get; set; }
    public int PlayerID { get; set; }

    /// <summary>For each card in the pack, card type to its chance.</summary>
    public List<OrderedDictionary<string, float>>? packData;
}
