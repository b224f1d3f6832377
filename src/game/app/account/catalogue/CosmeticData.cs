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

/// <summary>A badge or nameplate on offer.</summary>
public sealed class CosmeticGenericData : CosmeticData
{
    public JToken? MetaData { get; set; }
}

public class CosmeticKitData : CosmeticData
{
    public CosmeticKitMetaData? MetaData { get; set; }
}

/// <summary>How a kit looks; colours are six hexadecimal digits.</summary>
public sealed class CosmeticKitMetaData
{
    public string style { get; set; } = "";
    public string spriteName { get; set; } = "";
    public string shirtColour { get; set; } = "";
    public string stripeColour { get; set; } = "";
    public string shortsColour { get; set; } = "";
    public string socksColour { get; set; } = "";
    public string trimColour { get; set; } = "";
    public string trimPrimary { get; set; } = "";
    public string trimSecondary { get; set; } = "";

    /// <summary>That of the stripes, or where the shirt has none, of the socks.</summary>
    public string SecondColour => string.IsNullOrEmpty(stripeColour) ? socksColour : stripeColour;
}

public sealed class CosmeticBundleData : CosmeticKitData
{
    public List<CosmeticBundleMetaData> BundledItems { get; set; } = [];
}

public sealed class CosmeticBundleMetaData
{
    /// <summary>The name of a <see cref="ZavoConstants.CosmeticType"/>, in any case.</summary>
    public string PK { get; set; } = "";

    /// <summary>The cosmetic's id.</summary>
    public string SK { get; set; } = "";
}
