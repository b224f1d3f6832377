using VelderSpace;

namespace Zavo;

/// <summary>
/// The one place where all that a played game leaves in static fields is cleared, so that another can begin. A test names
/// every field that is forgotten here; one that rightly stays is marked <see cref="OutlivesMatchAttribute"/>.
/// </summary>
public static class GameStatics
{
    /// <summary>
    /// As before the first start: no match, no account, nobody signed in, and settings that are kept in no file. The scenes
    /// have to be ended before.
    /// </summary>
    public static void Reset()
    {
        MatchStatics.Reset();
        ForgetControllers();
        Settings.Open(null);
        Logins.Open(null);
        Translation.Forget();

        (SignInService.Instance, GamesAccount.Instance) = (new SignInService(), new GamesAccount());
        BackendServicesController.ServicesReady = false;
        InitGameSplashScreen.InitialiseFlag.Clear();
        (SplashController.ShownFill, ZavoConstants.isLoggingEnabled) = (0, false);
        (AjaxRequest.ServerAddress, AjaxRequest.ScenePatience) = ("", null);
        HostSettings.Current = new HostSettings();
        Attribution.Reset();
        SessionPrefs.data.Clear();
        (RemoteDefaults.ProductPromoConfigValues, RemoteDefaults.InterstitialConfigValues) = (new(), new());
        NotificationController.scheduledNotificationsDict.Clear();

        ZavoController.Zavoaccount = new ZavoAccount();
        ZavoMetaData.MetaData = new MetaDataContainer();
        StaticData.Reset();
        cMatch.CurrentQevDivision = ZavoConstants.NumberOfDivisions;

        GameModeSelect.SkipGamestate = GameModeSelect.StandaloneMatch = GameModeSelect.NuvraTestSeason = false;
        (MatchDayFlow.Type, MatchdaySetup.SceneSeed) = (default, null);
        InputTimerUI.SetColors(Colour.White, Colour.White);
        PlayerPuck.PopulateOppTeamData([]);
        TacticsController.Instance = null;
        TacticsScreen.playerDragged = null;
        ZavoController.LoadPremiumDatapackAsDefault = true;

        (UIController.CurrentScreen, UIController.CurrentScreenGroup) = (UIConstants.Screen.None, UIConstants.ScreenGroups.None);
        UIController.VisitedScreens.Clear();
    }

    /// <summary>Ended with their scenes, they would hold all of those in memory.</summary>
    private static void ForgetControllers()
    {
        ZavoController.Instance = null!;
        (BackendServicesController.Instance, SignInController.Instance) = (null!, null!);
        (AddressablesController.Instance, AudioController.Instance) = (null!, null!);
        (UIController.Instance, ModalController.Instance, AnimationController.Instance) = (null!, null!, null!);
        (InitGameSplashScreen.Instance, AsyncImageController.Instance) = (null, null);
        (MapController.Instance, QuonNetworkManager.instance) = (null, null);
    }
}
