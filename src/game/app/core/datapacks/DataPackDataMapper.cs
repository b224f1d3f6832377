namespace Zavo;

/// <summary>Gives footballers the names and pictures of a data pack.</summary>
public static class DataPackDataMapper
{
    public static void MapPlayerDataFromPack(Stream stream, bool isStaticPack) => throw new NotImplementedException();
}
