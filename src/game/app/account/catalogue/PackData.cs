namespace Zavo;

public sealed class PackData
{
    public string? Tier;
    public DateTime updatedAt, createdAt;
    public string? SK, Description, PK, Type;
    public PackMetaDataContainer? MetaData;
    public string? ImageReference, AssetReference, Name;
    public List<int> PossiblePlayers = [];
}
