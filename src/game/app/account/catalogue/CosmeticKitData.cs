namespace Zavo;

public class CosmeticKitData : CosmeticData
{
    public CosmeticKitMetaData? MetaData { get; set; }
}
