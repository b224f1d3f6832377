/*
 * Reads a data pack as JSON and puts its names and pictures into StaticData. MapPlayerDataFromPack
 * parses the stream and logs the failures it catches; ApplyDataPackDataToCurrentPlayers builds
 * both lookups, swaps them in and then has StaticData apply them.
 */
namespace Zavo;

/// <summary>Gives footballers the names and pictures of a data pack. One that can't be read changes nothing.</summary>
public static class DataPackDataMapper
{
    public static void MapPlayerDataFromPack(Stream stream, bool isStaticPack)
    {
        try
        {
            // Disposing the reader also closes the caller's stream.
            using var reader = new StreamReader(stream);
            // Empty text deserializes to null, which is thrown here so that the catch below logs
            // it.
            var document = JsonConvert.DeserializeObject<DataPackRootobject>(reader.ReadToEnd())
                ?? throw new InvalidDataException("The data pack is empty.");
            ApplyDataPackDataToCurrentPlayers(document, isStaticPack);
        }
        catch (Exception exception) when (exception is JsonException or IOException or InvalidDataException or ArgumentException)
        {
            // ToDictionary throws ArgumentException when two entries share an ID, so such a pack
            // ends here too.
            Debug.LogError($"failed to parse data pack data {stream}: {exception.Message}");
        }
    }

    /// <summary>With the built-in pack no other is in use any more.</summary>
    public static void ApplyDataPackDataToCurrentPlayers(DataPackRootobject document, bool isStaticPack)
    {
        // All is read before anything is changed.
        Dictionary<int, DataPackPlayerdata> players = document.PlayerData.ToDictionary(
            static player => player?.ID ?? throw new InvalidDataException("An entry of the data pack is empty."));
        // A pack without pictures gives an empty lookup, and entries without a value are dropped.
        Dictionary<int, string> images = (document.PlayerImages ?? []).Where(static image => image.Value != null)
            .ToDictionary(static image => image.Key, static image => image.Value.ImageActionURL);
        if (isStaticPack)
        {
            StaticData.DefaultPlayerDataPackData = players;
            StaticData.PlayerDataPackData = [];
            ZavoController.Instance.staticDataPackPlayerCount = players.Count;
        }
        else
        {
            StaticData.PlayerDataPackData = players;
            ZavoController.Instance.currentDataPackPlayerCount = players.Count;
        }
        StaticData.PlayerDataPackDataActionImage = images;
        // Comes last, once the new tables and counts are in place.
        StaticData.ApplyNewDataToCurrentPlayers();
    }
}
