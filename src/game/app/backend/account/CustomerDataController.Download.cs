namespace Zavo;

// Downloading the account, and spreading over the game what comes with it.
public sealed partial class CustomerDataController
{
    private static readonly TimeSpan shortestPause = TimeSpan.FromSeconds(1), longestPause = TimeSpan.FromSeconds(30);

    private Task<bool> filling = Task.FromResult(false);

    /// <summary>Tries until the account is here, at growing intervals. After an error the user decides.</summary>
    public async Task GetCustomerData()
    {
        try
        {
            for (TimeSpan pause = shortestPause; !await Download(); pause = pause < longestPause ? 2 * pause : pause)
                await Task.Delay(pause);
        }
        catch (Exception exception)
        {
            Debug.LogException(exception, "the account could not be downloaded");
            SignInController.Instance.ShowErrorModal(
                exception.Message, () => _ = GetCustomerData(), SignInController.WordsFor(exception));
        }
    }

    public void GetCustomerDataCallback(JObject reply, string placement)
    {
        if (JsonDataGetSuccess(reply))
            filling = FillCustomerData(reply);
        else
            Debug.LogError("###CustomerData### -- Error from GetCustomerDataCallback -- ");
    }

    /// <summary>Returns false when the reply can't be used and another may be better.</summary>
    public async Task<bool> FillCustomerData(JObject reply)
    {
        // Read beside the frames, or the loading bar would stand still.
        Keep(await Task.Run(reply.Read<CustomerData>));
        if (reply["metaData"] is not JObject metaData)
            throw new InvalidDataException("Missing metaData!");
        try
        {
            ZavoMetaData.MetaData = await Task.Run(metaData.Read<MetaDataContainer>);
        }
        catch (JsonException unreadable)
        {
            Debug.LogError(unreadable.Message);
            return false;
        }
        if (reply.TryRead("seasonResetData", out SeasonEndData ended))
            seasonEndData = ended;
        if (!IsValidApplicationVersion())
        {
            versionControlPopupModal?.SetActive(true);
            return true;
        }
        FillTables(reply, metaData);
        if (reply.TryRead("playerExchangePlayerData", out OrderedDictionary<int, PlayerData> captains))
            await StaticData.AddPlayerData([.. captains.Values]);
        KeepShopTimes(reply);
        NoteNextTurn();
        Attribution.Start(GetCurUserID());

        InitGameSplashScreen.InitialiseFlag.SignInDone = true;
        Introduce();
        LoadInterstitialRemoteConfig();
        LoadProductPromoConfig();
        return true;
    }

    private async Task<bool> Download()
    {
        filling = Task.FromResult(false);
        var body = new OrderedDictionary<string, object?> { ["sessionData"] = GenerateSessionData() };
        bool wasAnswered = await new AjaxRequest().PostAsyncZavo(
            body, AjaxRequest.DataTitles.serverRetrieveData, GetCustomerDataCallback, StopWithoutRoom);
        return wasAnswered && await filling;
    }

    /// <summary>A new day is written down with the download, and only the user can make room for it.</summary>
    private static void StopWithoutRoom(FinishedRequest request)
    {
        if (request.IsOutOfRoom)
            throw new SignInException("The server has no room for the new day.", answer: request);
    }

    private static void FillTables(JObject reply, JObject metaData)
    {
        if (reply.TryRead("endOfSeasonPackData", out List<EndOfSeasonRewardPacks> seasonPacks))
            StaticData.EndOfSeasonPacksMeta = [.. seasonPacks.OrderBy(static pack => pack.ClubValue)];
        if (reply.TryRead("dailyLoginRewards", out List<RewardItem?> loginRewards))
            StaticData.DailyLoginRewardsList = loginRewards;
        if (metaData["LeaderboardRewards"]?.TryRead("Rewards", out List<List<RewardItem>> tiers) == true)
            StaticData.LeaderBoardRewards = tiers;
        if (metaData.TryRead("KeeperAbilities", out List<int> abilities))
            StaticData.AbilitiesData.KeeperAbilities = abilities;
        if (metaData.TryRead("DefenderAbilities", out abilities))
            StaticData.AbilitiesData.DefenderAbilities = abilities;
        if (metaData.TryRead("MidfielderAbilities", out abilities))
            StaticData.AbilitiesData.MidfielderAbilities = abilities;
        if (metaData.TryRead("ForwardAbilities", out abilities))
            StaticData.AbilitiesData.ForwardAbilities = abilities;
        if (metaData.TryRead("TrainingSlotsPerCardType", out Dictionary<int, int> slots))
            StaticData.AbilitiesData.TrainingSlotsPerCardType = slots;
        if (metaData["BattlePassRewards"]?.TryRead("OverflowRewards", out List<BattlePassLevel> overflow) == true)
            StaticData.OverflowBattlePassData = overflow;
        if (reply.TryRead("BattlePassRewards", out List<BattlePassLevel> levels))
            StaticData.BattlePassData = levels;
        if (metaData["RewardLadderRewards"]?.TryRead("RewardLadderRewards", out List<RewardLadderRewards> ladder) == true)
            StaticData.RewardLadderData = ladder;
        if (metaData.TryRead("OpenGroupCodes", out List<string> codes))
            StaticData.OpenGroupCodes = codes;
        if (metaData["SeasonData"]?.TryRead("minorSeasonType", out int seasonType) == true)
            StaticData.MinorSeasonValueType = seasonType;
        if (metaData["DevData"]?.TryRead("DevUIDs", out List<string> developers) == true)
            StaticData.DevUIDS = developers;
        if (reply.TryRead("playerExchangeChallenges", out List<PlayerExchangeData> challenges))
            StaticData.PlayerExchangeChallengeData = [.. challenges.OrderBy(static challenge => challenge.EndDate)];
    }

    private static void KeepShopTimes(JObject reply)
    {
        if (reply.TryRead("shopMetaData", out ShopMetaData times))
            times.Store();
    }

    private void Introduce()
    {
        if (BackendServicesController.ServicesReady)
        {
            AnalyticsLog.SetUser(GetCurUserID());
            AnalyticsEventLogger.LogEvent("visitFirebaseAuth", false);
            AnalyticsLog.SetUserProperty("build_version", Helpers.GetAndroidArchitecture() ?? "");
            AnalyticsLog.SetUserProperty("build_number", Application.Version);
        }
        string test = BackendServicesController.Instance.GetRemoteConfigValue(RemoteKeys.ABTestTracker, "NoTest");
        AnalyticsEventLogger.LogEvent("ABTestTracking", "abTestTracker", test, false);
    }

    private static void LoadInterstitialRemoteConfig() =>
        RemoteDefaults.InterstitialConfigValues =
            ReadRemote(RemoteKeys.InterstitialConfig, RemoteDefaults.InterstitialConfig, RemoteDefaults.InterstitialConfigValues);

    private static void LoadProductPromoConfig() =>
        RemoteDefaults.ProductPromoConfigValues =
            ReadRemote(RemoteKeys.ProductPromoConfig, RemoteDefaults.ProductPromoConfig, RemoteDefaults.ProductPromoConfigValues);

    private static T ReadRemote<T>(RemoteKeys key, string builtIn, T present)
    {
        try
        {
            return JsonConvert.DeserializeObject<T>(BackendServicesController.Instance.GetRemoteConfigValue(key, builtIn))
                ?? present;
        }
        catch (JsonException unreadable)
        {
            Debug.LogError(unreadable.Message);
            return present;
        }
    }
}
