namespace Zavo;

/// <summary>One page of the catalogue, and how many packs there are on all pages.</summary>
public sealed class DataPackMetaResponse
{
    public List<DataPackMetaData>? datapacks;
    public int total;
}
