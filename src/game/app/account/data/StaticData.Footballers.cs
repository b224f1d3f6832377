namespace Zavo;

public static partial class StaticData
{
    public static Task AddPlayerData(List<PlayerData> records)
    {
        foreach (PlayerData record in records)
            AddPlayerData(record);
        return Task.CompletedTask;
    }

    /// <summary>Takes the server's newer record, but keeps the name and photo under which he is known here.</summary>
    public static void AddPlayerData(PlayerData record)
    {
        record.Given ??= (record.Forename, record.Surname, record.PhotoFileName, record.PhotoFileNameAction);
        if (PlayerDataDict.TryGetValue(record.PlayerID, out PlayerData? known))
            (record.Forename, record.Surname, record.PhotoFileName) = (known.Forename, known.Surname, known.PhotoFileName);
        PlayerDataDict[record.PlayerID] = record;
        ChangePlayerDataForWikiID(record.PlayerID, record.PlayerDataID);
    }

    /// <summary>
    /// Lays the data packs over one footballer. Who came to be known later must not be called otherwise than the rest.
    /// </summary>
    public static void ChangePlayerDataForWikiID(int playerID, int playerDataID)
    {
        if (EntryOf(playerDataID) is { } named)
            Rename(PlayerDataDict[playerID], named);
    }

    /// <summary>Lays the data packs over all footballers; the default pack stands in for what the chosen one lacks.</summary>
    public static void ApplyNewDataToCurrentPlayers()
    {
        // The pack that leaves everybody his name has no entries, so nobody is missing in it.
        bool isNaming = PlayerDataPackData.Count > 0 || DefaultPlayerDataPackData.Count > 0;
        foreach (PlayerData player in PlayerDataDict.Values)
        {
            // The pack before may have named him, or have had a photo that this one lacks.
            if (player.Given is { } given)
                (player.Forename, player.Surname, player.PhotoFileName, player.PhotoFileNameAction) = given;
            if (EntryOf(player.PlayerDataID) is { } named)
                Rename(player, named);
            else if (isNaming)
                Debug.LogError($"player data id not found in pack {player.PlayerDataID}");
        }
    }

    /// <summary>Packs are made by users, so only a proper web address is taken as one; all else is a file's name.</summary>
    public static void AsignActionImage(int playerID, int playerDataID)
    {
        string image = PlayerDataPackDataActionImage[playerDataID];
        bool isAddress = Uri.TryCreate(image, UriKind.Absolute, out Uri? address)
            && (address.Scheme == Uri.UriSchemeHttps || address.Scheme == Uri.UriSchemeHttp);
        PlayerDataDict[playerID].PhotoFileNameAction = isAddress ? image : ZavoConstants.WikiURLPlayerImage + image;
    }

    private static DataPackPlayerdata? EntryOf(int playerDataID) =>
        PlayerDataPackData.GetValueOrDefault(playerDataID) ?? DefaultPlayerDataPackData.GetValueOrDefault(playerDataID);

    private static void Rename(PlayerData player, DataPackPlayerdata named)
    {
        (player.Forename, player.Surname, player.PhotoFileName) = (named.Forename, named.Surname, named.ImageURL);
        if (PlayerDataPackDataActionImage.ContainsKey(named.ID))
            AsignActionImage(player.PlayerID, named.ID);
    }
}
