namespace Zavo;

/// <summary>What all cosmetics on offer have.</summary>
public abstract class CosmeticData
{
    public string? PK { get; set; }
    public string? SK { get; set; }
    public string? name { get; set; }
    public string? description { get; set; }

    /// <summary>The cosmetic's id, by which clubs and owners name it.</summary>
    public int imageReference { get; set; }

    public string? Type { get; set; }
    public bool available { get; set; }
    public DateTime updatedAt { get; set; }
    public DateTime createdAt { get; set; }
}
