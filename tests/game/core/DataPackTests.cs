using Newtonsoft.Json;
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
        ZavoController.LoadPremiumDatapackAsDefault = true;
        (StaticData.PlayerDataPackData, StaticData.DefaultPlayerDataPackData) = ([], []);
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

    /// <summary>The full list is the server's own, and whoever switched it off has a small one.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whom_a_chosen_pack_does_not_name_keeps_the_names_that_are_switched_on(bool hasFullList)
    {
        ClubSettings.Set(DataPackDownloader.PremiumPackSetting, hasFullList ? 1 : 0);
        PlayerData[] men = [.. Account.Players.Values.Take(3).Select(static card => card.PlayerData)];
        PlayerData later = men[2];
        StaticData.PlayerDataDict.Remove(later.PlayerID);
        string[] served = [.. men.Select(static man => man.Surname)];
        DataPackDownloader.LoadDefaultDataPack();
        string usual = men[1].Surname;
        Assert.Equal(hasFullList, usual == served[1]);

        Use("One", "Two");
        Use("Lantern");
        StaticData.AddPlayerData(later);
        Assert.Equal(["Lantern", usual], men[..2].Select(static man => man.Surname));
        Assert.Equal(hasFullList, later.Surname == served[2]);

        void Use(params string[] surnames)
        {
            Keep(JsonConvert.SerializeObject(new
            {
                PlayerData = surnames.Select((surname, i) => new { ID = men[i].PlayerDataID, Surname = surname }),
            }));
            DataPackDownloader.AttemptToLoadFromCache(Pack);
        }
    }

    [Fact]
    public void A_null_in_a_pack_is_no_name()
    {
        Keep($$"""{"PlayerData": [{"ID": {{Footballer.PlayerDataID}}, "Forename": null, "Surname": null}]}""");
        DataPackDownloader.AttemptToLoadFromCache(Pack);
        Assert.Equal(("", ""), (Footballer.Forename, Footballer.Surname));
    }

    [Fact]
    public void A_pack_that_is_given_up_takes_its_photos_along()
    {
        int man = Footballer.PlayerDataID;
        foreach (string photos in new[] { """{"ImageActionURL": "action"}""", "null" })
        {
            Keep($$"""
                {
                    "PlayerData": [{"ID": {{man}}, "ImageURL": "face"}],
                    "PlayerImages": {"{{man}}": {{photos}} }
                }
                """);
            DataPackDownloader.AttemptToLoadFromCache(Pack);
        }
        Assert.Equal(("face", ""), (Footballer.PhotoFileName, Footballer.PhotoFileNameAction));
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
