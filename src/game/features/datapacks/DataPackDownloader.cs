using System.Text;

namespace Zavo;

/// <summary>Brings data packs to the game: the built-in ones, the one that was chosen last, and new ones from the web.</summary>
public static class DataPackDownloader
{
    public const string ChosenPackSetting = "datapackID", PremiumPackSetting = "premiumDatapack";
    public const int NoPack = -1;

    private const string DataPackCachePath = "/DataPacks";
    private const short DownloadTimeout = 120;
    private const int LargestPack = 16 * 1024 * 1024;

    private static readonly HttpClient web = MakeClient(new SocketsHttpHandler()),
        ownService = MakeClient(ServerCertificate.MakeHandler());

    /// <summary>The switch on the terms holds at every start, until a pack from the catalogue is chosen.</summary>
    public static bool StartsWithPremiumPack =>
        ClubSettings.GetInt(ChosenPackSetting, NoPack) == NoPack && ClubSettings.GetInt(PremiumPackSetting, 1) == 1;

    private static string CommonFolder => Application.DataFolder + DataPackCachePath;

    /// <summary>Each server has packs of its own. It also names the club, and must not choose a folder by that.</summary>
    private static string CacheFolder =>
        $"{CommonFolder}/club-{Uri.EscapeDataString(SignInService.Instance.CurrentUser?.UserId ?? "")}";

    /// <summary>Earlier versions kept the packs of all clubs together, where they still are.</summary>
    public static string GetPackFilePath(int packId)
    {
        string own = $"{CacheFolder}/{packId}.json", common = $"{CommonFolder}/{packId}.json";
        return File.Exists(common) && !File.Exists(own) ? common : own;
    }

    public static bool IsPackCached(int packId) => File.Exists(GetPackFilePath(packId));

    /// <summary>A file that opens counts as loaded; what can't be read in it is logged and changes no name.</summary>
    public static bool AttemptToLoadFromCache(int packId) =>
        TryOnDisk(() => DataPackDataMapper.MapPlayerDataFromPack(File.OpenRead(GetPackFilePath(packId)), isStaticPack: false));

    /// <summary>The game has footballers whom the pack in use doesn't know yet.</summary>
    public static bool IsDataPackOutOfDate() =>
        ZavoController.Instance.currentDataPackPlayerCount < ZavoController.Instance.staticDataPackPlayerCount;

    public static IEnumerable<Wait> DownloadDataPack(int packId, string packURL, Action<Stream> successDelegate,
        Action failureDelegate)
    {
        Task<byte[]?> download = Fetch(packURL);
        ModalController.Instance.ShowSpinnerModal();
        yield return Wait.Completed(download);

        try
        {
            Use(packId, download.Result ?? throw new InvalidDataException("No data pack came."), successDelegate);
            AnalyticsEventLogger.LogEvent("startDataPack", [("dataPack", packURL), ("dataPackID", $"{packId}")]);
        }
        catch (Exception fault)
        {
            Debug.LogWarning($"The data pack at {packURL} is not used: {fault.Message}");
            UIController.Instance.ShowToast(Translation.GetText("qev-something-went-wrong"));
            failureDelegate();
        }

        ModalController.Instance.HideSpinnerWithoutTask();
    }

    /// <summary>Only the club's last pack is kept.</summary>
    public static void CacheDownloadedDataPack(int packId, byte[] bytes)
    {
        ClearDataPacksCache();
        CreateCacheDirectory();
        TryOnDisk(() => File.WriteAllBytes($"{CacheFolder}/{packId}.json", bytes));
    }

    public static void ClearDataPacksCache()
    {
        if (Directory.Exists(CacheFolder))
            TryOnDisk(static () => Directory.Delete(CacheFolder, recursive: true));
    }

    public static void CreateCacheDirectory() => TryOnDisk(static () => Directory.CreateDirectory(CacheFolder));

    public static void LoadDefaultDataPackFlowStep()
    {
        LoadDefaultDataPack();
        ZavoController.Instance.Events.Emit(new OnCompletedFlowStep());
    }

    /// <summary>A chosen pack is laid over these names, and may leave most of them as they are.</summary>
    public static void LoadDefaultDataPack()
    {
        string pack = ClubSettings.GetInt(PremiumPackSetting, 1) == 1
            ? ZavoConstants.PremiumPackName
            : ZavoConstants.DefaultPackName;
        if (!Resources.Has(pack) || Resources.Load<string>(pack) is not { } content)
            return;

        using var stream = new MemoryStream(Encoding.UTF8.GetBytes(content));
        StaticData.DefaultPlayerDataPackData = [];
        // Beside a static pack every smaller one would count as out of date.
        DataPackDataMapper.MapPlayerDataFromPack(stream, isStaticPack: false);
        StaticData.DefaultPlayerDataPackData = StaticData.PlayerDataPackData;
    }

    private static void Use(int packId, byte[] bytes, Action<Stream> successDelegate)
    {
        // Whatever else stands at that address must not take the place of a pack that works.
        using var reader = new StreamReader(new MemoryStream(bytes));
        if (JsonConvert.DeserializeObject<DataPackRootobject>(reader.ReadToEnd()) is not { PlayerData: [_, ..] players }
            || players.Contains(null!) || players.DistinctBy(static player => player.ID).Count() < players.Count)
            throw new InvalidDataException("It names no player, or one twice.");

        CacheDownloadedDataPack(packId, bytes);
        ClubSettings.Set(ChosenPackSetting, packId);
        (StaticData.DataPackIDUsed, ZavoController.LoadPremiumDatapackAsDefault) = (packId, false);
        successDelegate(new MemoryStream(bytes));
    }

    /// <summary>
    /// Anybody may enter an address, so it must be a secure one, unless the catalogue's own service has the file.
    /// </summary>
    private static async Task<byte[]?> Fetch(string packURL)
    {
        var service = new Uri(Constants.DATAPACK_ADDRESS);
        if (!Uri.TryCreate(service, packURL, out Uri? address))
            return null;

        bool isOwn = address.GetLeftPart(UriPartial.Authority) == service.GetLeftPart(UriPartial.Authority);
        if (!isOwn && address.Scheme != Uri.UriSchemeHttps)
            return null;

        try
        {
            return await (isOwn ? ownService : web).GetByteArrayAsync(address);
        }
        catch (Exception fault) when (fault is HttpRequestException or OperationCanceledException)
        {
            return null;
        }
    }

    private static HttpClient MakeClient(HttpMessageHandler handler) => new(handler)
    {
        Timeout = TimeSpan.FromSeconds(DownloadTimeout), MaxResponseContentBufferSize = LargestPack,
    };

    private static bool TryOnDisk(Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Debug.LogWarning($"The kept data pack can't be reached: {fault.Message}");
            return false;
        }
    }
}
