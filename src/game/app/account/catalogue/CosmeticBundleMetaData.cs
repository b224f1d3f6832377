namespace Zavo;

public sealed class CosmeticBundleMetaData
{
    /// <summary>The name of a <see cref="ZavoConstants.CosmeticType"/>, in any case.</summary>
    public string PK { get; set; } = "";

    /// <summary>The cosmetic's id.</summary>
    public string SK { get; set; } = "";
}
