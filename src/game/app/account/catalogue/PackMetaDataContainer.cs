namespace Zavo;

public sealed class PackMetaDataContainer
{
    public List<List<PackContents>> Contents { get; set; } = [];
}
