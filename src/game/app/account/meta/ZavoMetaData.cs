namespace Zavo;

/// <summary>The server's settings of the game, the same for all users.</summary>
public static class ZavoMetaData
{
    /// <summary>Replaced as a whole with each download of the account.</summary>
    public static MetaDataContainer MetaData { get; set; } = new();

    public static DivisionDataObject? GetDivisionDataByID(int divisionID) =>
        MetaData.DivisionData?.Divisions.FirstOrDefault(division => division.DivisionID == divisionID);

    /// <summary>Takes over the parts that a later reply brings.</summary>
    public static void UpdateMetaData(JObject parsedResult)
    {
        JsonSerializer reader = JsonSerializer.Create(new JsonSerializerSettings { Converters = [new RewardsConverter()] });
        foreach (JProperty part in ((JObject)parsedResult["ZavoMetaData"]!).Properties())
        {
            switch (part.Name)
            {
                case "DivisionData":
                    MetaData.DivisionData = part.Value.ToObject<DivisionDataContainer>(reader)!;
                    break;
                case "InGameItems":
                    MetaData.InGameItems = part.Value.ToObject<InGameItemsContainerZavo>(reader)!;
                    break;
                case "PlayerData":
                    MetaData.PlayerData = part.Value.ToObject<PlayerDataContainer>(reader)!;
                    break;
                default:
                    Debug.LogError($"Missing data location from --> {part.Name}");
                    break;
            }
        }
    }
}
