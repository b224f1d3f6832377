namespace Zavo;

/// <summary>The one place where all that a played game leaves in static fields is cleared, so that another can begin.</summary>
public static class GameStatics
{
    /// <summary>
    /// As before the first start: no match, no account, nobody signed in, and settings that are kept in no file.
    /// </summary>
    public static void Reset()
    {
        MatchStatics.Reset();
        Settings.Open(null);
        Logins.Open(null);

        (SignInService.Instance, GamesAccount.Instance) = (new SignInService(), new GamesAccount());
        BackendServicesController.ServicesReady = false;
        InitGameSplashScreen.InitialiseFlag.Clear();
        AjaxRequest.ScenePatience = null;
        SessionPrefs.data.Clear();
        (RemoteDefaults.ProductPromoConfigValues, RemoteDefaults.InterstitialConfigValues) = (new(), new());
        NotificationController.scheduledNotificationsDict.Clear();

        ZavoController.Zavoaccount = new ZavoAccount();
        ZavoMetaData.MetaData = new MetaDataContainer();
        (StaticData.DataLoaded, StaticData.DataPackIDUsed) = (false, -1);
        StaticData.PlayerDataDict.Clear();
        StaticData.PlayerDataPackData.Clear();
        StaticData.DefaultPlayerDataPackData.Clear();
        StaticData.PlayerDataPackDataActionImage.Clear();
        StaticData.AbilitiesData = new AbilitiesData();
        StaticData.BattlePassData = null;
        cMatch.CurrentQevDivision = ZavoConstants.NumberOfDivisions;

        GameModeSelect.SkipGamestate = GameModeSelect.StandaloneMatch = GameModeSelect.NuvraTestSeason = false;
        TacticsController.Instance = null;
        TacticsScreen.playerDragged = null;
        ZavoController.LoadPremiumDatapackAsDefault = true;

        UIController.CurrentScreen = UIConstants.Screen.None;
        UIController.VisitedScreens.Clear();
    }
}
