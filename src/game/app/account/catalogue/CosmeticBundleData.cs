namespace Zavo;

public sealed class CosmeticBundleData : CosmeticKitData
{
    public List<CosmeticBundleMetaData> BundledItems { get; set; } = [];
}
