using System.Text;

namespace Zavo;

/// <summary>Brings data packs to the game. The footballers have their names from the server, so there may be none.</summary>
public static class DataPackDownloader
{
    public const string ChosenPackSetting = "datapackID";
    public const int NoPack = -1;

    private const string DataPackCachePath = "/DataPacks";

    public static string GetPackFilePath(int packId) => $"{Application.DataFolder}{DataPackCachePath}/{packId}.json";

    public static bool IsPackCached(int packId) => File.Exists(GetPackFilePath(packId));

    /// <summary>A file that opens counts as loaded; what can't be read in it is logged and changes no name.</summary>
    public static bool AttemptToLoadFromCache(int packId)
    {
        try
        {
            DataPackDataMapper.MapPlayerDataFromPack(File.OpenRead(GetPackFilePath(packId)), isStaticPack: false);
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Debug.LogWarning($"Data pack {packId} can't be opened: {exception.Message}");
            return false;
        }
    }

    /// <summary>The game has footballers whom the pack in use doesn't know yet.</summary>
    public static bool IsDataPackOutOfDate() =>
        ZavoController.Instance.currentDataPackPlayerCount < ZavoController.Instance.staticDataPackPlayerCount;

    public static void LoadDefaultDataPackFlowStep()
    {
        LoadDefaultDataPack();
        ZavoController.Instance.Events.Emit(new OnCompletedFlowStep());
    }

    public static void LoadDefaultDataPack()
    {
        string pack = ZavoController.LoadPremiumDatapackAsDefault ? ZavoConstants.PremiumPackName : ZavoConstants.DefaultPackName;
        if (!Resources.Has(pack) || Resources.Load<string>(pack) is not { } content)
            return;
        using var stream = new MemoryStream(Encoding.UTF8.GetBytes(content));
        DataPackDataMapper.MapPlayerDataFromPack(stream, isStaticPack: true);
    }
}
