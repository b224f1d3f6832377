namespace Zavo;

// From the loaded game to the first page.
public sealed partial class ZavoController
{
    public const string SessionNumberSetting = "SessionNumber";

    private const double AnnouncementDelaySeconds = 1;

    /// <summary>This start brings the new day to somebody who was playing. He is offered nothing again.</summary>
    public bool BeginsNewDay { get; set; }

    /// <summary>On the first page, with nothing over it.</summary>
    public bool IsRestingAtHome =>
        UIController.CurrentScreen == UIConstants.Screen.Landing && UIController.Instance.Exists()
        && UIController.Instance.ScreenContainer.ActiveSelf && !Helpers.IsTutorialScreen() && !InterfaceHost.HasModal;

    public void LoadFirstScreen()
    {
        // The dialog that says so stays.
        if (Zavoaccount.isBanned)
            return;
        AdsController.Instance.Init();
        if (AudioController.Instance.Exists())
            AudioController.Instance.LoadBackgroundMusic(AudioController.SoundToPlay.MENU_BACKGROUND);
        Guard.Run(this, NotificationController.CheckForStartupNotifications);
        // The game starts also when the sale can't be shown.
        Guard.Run(this, CheckSaleIsActive);
        CheckDataPacks();
        SetDefaultHapticSetting();
        OfflineMatchLoader.instance.SendKeptResult();
    }

    /// <summary>Announces the sale that the server has set, while it lasts.</summary>
    public void CheckSaleIsActive()
    {
        string announced = BackendServicesController.Instance.GetRemoteConfigValue(RemoteKeys.Sale_Object, "");
        if (BeginsNewDay || announced.Length == 0 || ReadSale(announced) is not { } sale)
            return;
        DateTime start = CustomerDataController.ToTime(sale.Sale_Start_Timestamp);
        DateTime end = CustomerDataController.ToTime(sale.Sale_End_Timestamp);
        DateTime now = CustomerDataController.Instance.ServerTime;
        if (start <= now && now < end)
            Announce(() => Events.Emit(new ShopSaleModalOpts(
                sale.Header, sale.Description, start, end, sale.Sale_Product_Image, sale.Sale_Background_Image)));
    }

    /// <summary>Shows something as soon as the user rests on the landing page, never over another dialog.</summary>
    public void Announce(Action show)
    {
        if (!IsOnboarding)
            StartRoutine(WhenRestingAtHome(show));
    }

    private static void SetDefaultHapticSetting()
    {
        if (!Settings.Has(ZavoConstants.PlayerPrefsHaptics))
            Settings.Set(ZavoConstants.PlayerPrefsHaptics, 1);
    }

    private static SaleObject? ReadSale(string announced)
    {
        try
        {
            return JsonConvert.DeserializeObject<SaleObject>(announced);
        }
        catch (JsonException unreadable)
        {
            Debug.LogError(unreadable.Message);
            return null;
        }
    }

    private void CheckDataPacks()
    {
        if (LoadPremiumDatapackAsDefault || RestoreDataPack())
            InitialiseGameFlow();
        else
            EmitDataPackModal();
    }

    private void EmitDataPackModal() => Events.Emit(new DataPackModalOpts(InitialiseGameFlow, canClose: false));

    /// <summary>False when the user must choose again. Who never chose one goes on with the built-in pack.</summary>
    private bool RestoreDataPack()
    {
        int pack = StaticData.DataPackIDUsed =
            ClubSettings.GetInt(DataPackDownloader.ChosenPackSetting, DataPackDownloader.NoPack);
        if (pack == DataPackDownloader.NoPack)
            return true;
        return DataPackDownloader.IsPackCached(pack) && DataPackDownloader.AttemptToLoadFromCache(pack)
            && !DataPackDownloader.IsDataPackOutOfDate();
    }

    private void InitialiseGameFlow()
    {
        if (!GameModeSelect.SkipGamestate)
        {
            MainSceneLaunchFlow!.CheckLaunchFlow();
            SetSessionNumber();
        }
        else if (UIController.CurrentScreen == UIConstants.Screen.LaunchLoading)
            MainSceneLaunchFlow!.SkipFlow();
        if (GameModeSelect.StandaloneMatch && GetCurrentGamestate() != GameStatePending.NewUser)
            MatchZavoStandalone.Run();
        GameModeSelect.StandaloneMatch = false;
        if (BeginsNewDay)
        {
            BeginsNewDay = false;
            // A season ends in the middle of a day, and tells of itself, but not of a lost answer.
            if (GetCurrentGamestate() == GameStatePending.ReturningUser || CustomerDataController.Instance.WasAnswerLost)
                StartRoutine(WhenRestingAtHome(static () =>
                    UIController.Instance.ShowToast(Translation.GetText(CustomerDataController.Instance.ReasonOfFetch))));
            return;
        }
        OfferPreOrderReward();
        if (GetCurrentGamestate() == GameStatePending.ReturningUser && RemoteDefaults.ProductPromoConfigValues.ShowOnLaunch)
            StartRoutine(WhenRestingAtHome(() => Events.Emit(new ShopProductAdModalOpts())));
    }

    private void SetSessionNumber()
    {
        if (IsOnboarding || BeginsNewDay)
            return;
        Settings.Set(SessionNumberSetting, Settings.GetInt(SessionNumberSetting) + 1);
    }

    private void OfferPreOrderReward()
    {
        if (ZavoMetaData.MetaData.InGameItems?.PreOrderRewards is { } gift && (gift.Cash > 0 || gift.Packs.Length > 0)
            && !CustomerDataController.Instance.CustomerDataHolder.Userdata.PreOrderRewardClaimed)
            Announce(() => Events.Emit(new FirstLaunchModalOpts(gift.Cash, gift.Packs)));
    }

    private IEnumerable<Wait> WhenRestingAtHome(Action show)
    {
        MainSceneLaunchFlowController? ofThisStart = MainSceneLaunchFlow;
        for (double rested = 0; rested < AnnouncementDelaySeconds; rested = IsRestingAtHome ? rested + Clock.RealDelta : 0)
        {
            yield return Wait.NextFrame;
            if (MainSceneLaunchFlow != ofThisStart)
                yield break;
        }
        show();
    }
}
