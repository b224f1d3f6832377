using Platform;

namespace Zavo.Tests;

/// <summary>A start of a user who wants other names than the built-in ones.</summary>
public sealed class DataPackTests : PlayingTest
{
    private const int Pack = 7;

    private static PlayerData Footballer => Account.Players.Values.First().PlayerData;

    public DataPackTests()
    {
        Application.DataFolder = Directory.CreateTempSubdirectory("brisvale-packs-").FullName;
        Directory.CreateDirectory(Path.GetDirectoryName(DataPackDownloader.GetPackFilePath(Pack))!);
        ZavoController.LoadPremiumDatapackAsDefault = false;
    }

    public override void Dispose()
    {
        Directory.Delete(Application.DataFolder, recursive: true);
        (ZavoController.LoadPremiumDatapackAsDefault, StaticData.PlayerDataPackData) = (true, []);
        StaticData.PlayerDataDict.Clear();
        base.Dispose();
    }

    [Theory]
    [InlineData(GameStatePending.NewUser, -1, 0, false)]
    [InlineData(GameStatePending.ReturningUser, -1, 0, false)]
    [InlineData(GameStatePending.ReturningUser, Pack, 0, false)]
    [InlineData(GameStatePending.ReturningUser, Pack, 2, true)]
    [InlineData(GameStatePending.NewUser, Pack + 1, 0, true)]
    public void He_is_asked_when_his_pack_is_missing_or_too_small(GameStatePending state, int chosen,
        int builtInNames, bool isAsked)
    {
        Keep($$"""{"PlayerData": [{"ID": {{Footballer.PlayerDataID}}, "Surname": "Lantern"}]}""");
        Settings.Set("datapackID", chosen);
        ZavoController.Instance.staticDataPackPlayerCount = builtInNames;
        ZavoController.Instance.MainSceneLaunchFlow!.playerGameStateData.gameState = state;

        BeMainThread();
        ZavoController.Instance.LoadFirstScreen();

        Assert.Equal(chosen == Pack, Footballer.Surname == "Lantern");
        Assert.Equal(isAsked, ModalController.Instance.CheckModalActive(UIConstants.Modal.DataPack));
        Assert.Equal(isAsked, ZavoController.Instance.MainSceneLaunchFlow.CurrentFlowCheckpoint == null);
    }

    [Theory]
    [InlineData("""{"PlayerData": [{"ID": 1}, {"ID": 1}]}""")]
    [InlineData("""{"PlayerData": [{"ID": 1}, null]}""")]
    [InlineData("""{"PlayerData": null}""")]
    [InlineData("no pack")]
    public void A_broken_pack_leaves_the_one_before(string broken)
    {
        Keep("""{"PlayerData": [{"ID": 2}], "PlayerImages": null}""");
        DataPackDownloader.AttemptToLoadFromCache(Pack);
        Keep(broken);
        DataPackDownloader.AttemptToLoadFromCache(Pack);

        Assert.Equal([2], StaticData.PlayerDataPackData.Keys);
        Assert.StartsWith("failed to parse data pack data", logged[^1]);
    }

    [Fact]
    public void A_club_keeps_its_last_pack_and_takes_none_from_another()
    {
        string common = Path.Combine(Application.DataFolder, "DataPacks");
        File.WriteAllText(Path.Combine(common, $"{Pack}.json"), "of an earlier version");
        SignInService ours = SignInService.Instance;
        Assert.True(DataPackDownloader.IsPackCached(Pack));
        DataPackDownloader.CacheDownloadedDataPack(Pack, [1]);

        SignInService.Instance = new SignInService();
        DataPackDownloader.CacheDownloadedDataPack(Pack, [2]);
        DataPackDownloader.CacheDownloadedDataPack(Pack + 1, [3]);

        SignInService.Instance = ours;
        Assert.Equal([1], File.ReadAllBytes(DataPackDownloader.GetPackFilePath(Pack)));
        DataPackDownloader.CacheDownloadedDataPack(Pack + 2, [4]);
        Assert.Equal(["3", "4"], Directory.GetFiles(common, "*", SearchOption.AllDirectories)
            .Where(file => Path.GetDirectoryName(file) != common).Select(static file => $"{File.ReadAllBytes(file)[0]}").Order());
    }

    private static void Keep(string pack) => File.WriteAllText(DataPackDownloader.GetPackFilePath(Pack), pack);
}
