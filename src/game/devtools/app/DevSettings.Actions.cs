using System.Globalization;
using PromotionType = Zavo.DivisionUpdate.PromotionType;

namespace Zavo;

// What the other rows do.
public sealed partial class DevSettings
{
    private const string TutorialDoneSetting = "CORE_TUT_COMPLETED";
    private const int BoostedPlayer = 610;

    private static EventManager Events => ZavoController.Instance.Events;

    public void SetNewClubLevel()
    {
        string typed = rows[(int)DevRows.ClubLevel].GetInputFieldText();
        if (!int.TryParse(typed, NumberStyles.Integer, CultureInfo.InvariantCulture, out int level))
            UIController.Instance.ShowToast("Input is not a valid integer");
        else if (level is < 1 or > ZavoConstants.MaxClubLevel)
            UIController.Instance.ShowToast($"Invalid range, must between 1-{ZavoConstants.MaxClubLevel}");
        else
            ZavoController.Instance.ServerCallController.RequestServerCall(
                new SetClubLevel(level, new StadiumUpgradeComplete(finishedEarly: true, level)));
    }

    public static void ClearPlayerPrefs()
    {
        bool wasTaught = Settings.Has(TutorialDoneSetting);
        Settings.DeleteAllBut(MatchKey.Setting);
        if (wasTaught)
            Settings.Set(TutorialDoneSetting, "TRUE");
        Settings.Save();
        UIController.Instance.ShowToast("Player prefs cleared");
    }

    public static void ReplayTutorial()
    {
        Settings.DeleteAllBut(MatchKey.Setting);
        Settings.Save();
        UIController.Instance.ShowToast("Player prefs cleared");
    }

    public static void OnSeasonReset()
    {
        CustomerDataController.Instance.PretendSeasonEnd();
        StartFlow(GameStatePending.NewSeasonDraft);
    }

    public static void StartCutscene(PromotionType promoType)
    {
        Account.PreviousDivision = Account.Division;
        if (promoType is not (PromotionType.Relegation or PromotionType.Promotion))
            return;
        UIController.Instance.CutSceneTest = promoType;
        StartFlow(GameStatePending.TestCutscenes);
    }

    public static void OnTestEndOfSeasonModal(PromotionType type)
    {
        Account.PreviousDivision ??= Account.Division;
        Events.Emit(new EndOfDivisionModalOpts(type));
    }

    public static void MinorSeasonResetTest() =>
        ModalController.Instance.ShowModal(UIConstants.Modal.EndOfSeason, new EndOfSeasonModalOpts(useDummyData: true));

    public static void LocalNetworkMatch()
    {
        ModalController.Instance.CloseModal();
        Events.Emit(new LocalMatchIPInputModalOpts());
    }

    public static void LaunchOfflineMatch()
    {
        ModalController.Instance.CloseModal();
        MatchDayFlow.StartMatchFlowForType(ZavoConstants.MatchType.Offline);
    }

    public static void ScreenshotAllResolutions() => MakeScreenshots()?.InitiateAllScreenshots();

    public static void ScreenshotCurrentResolution() => MakeScreenshots()?.InitiateAllScreenshotsCurrentRes();

    public void ToggleStateDebugger()
    {
        StateDebugger.debugEnable = !StateDebugger.debugEnable;
        ShowSwitches();
    }

    public void ToggleStresstest()
    {
        Settings.Set(StressTestSetting, Settings.GetInt(StressTestSetting) == 1 ? 0 : 1);
        ShowSwitches();
    }

    public void ToggleLogging()
    {
        ZavoConstants.isLoggingEnabled = !ZavoConstants.isLoggingEnabled;
        Settings.Set(LoggingSetting, ZavoConstants.isLoggingEnabled ? 1 : 0);
        Settings.Save();
        ShowSwitches();
    }

    public void OnForceMatchTutorial()
    {
        ForceMatchTutorial = !ForceMatchTutorial;
        ShowSwitches();
    }

    public static void PlayerBoostAdPlay() => AdsController.Instance.ShowPlayerBoostAd(BoostedPlayer);

    public static void CopyResponse() => Clipboard.Text = ZavoController.LatestResponse;

    public static void ToggleReporter() => Scenes.Persistent.Root.Find(nameof(Reporter))?.Get<Reporter>()?.Show();

    /// <summary>Each picture is made anew when it is next asked for.</summary>
    public static void ClearAddressablesCache()
    {
        AddressablesController.Instance.ClearCache();
        ImageController.Instance.ClearCachedImages();
    }

    private static void StartFlow(GameStatePending state) => ZavoController.Instance.MainSceneLaunchFlow?.SetNewFlow(state);

    private static ScreenshotScreens? MakeScreenshots()
    {
        SceneObject? runner = Resources.Instantiate(ScreenshotScreens.Resource, ZavoController.Instance.Object);
        ModalController.Instance.CloseModal();
        return runner?.Get<ScreenshotScreens>();
    }
}
