namespace Zavo;

// From the loaded game to the first page.
public sealed partial class ZavoController
{
    private const string SessionNumberSetting = "SessionNumber";
    private const double PromotionDelaySeconds = 1;

    public void LoadFirstScreen()
    {
        // The dialog that says so stays.
        if (Zavoaccount.isBanned)
            return;
        if (AudioController.Instance.Exists())
            AudioController.Instance.LoadBackgroundMusic(AudioController.SoundToPlay.MENU_BACKGROUND);
        // The game starts also when the sale can't be shown.
        Guard.Run(this, CheckSaleIsActive);
        CheckDataPacks();
        if (!Settings.Has(ZavoConstants.PlayerPrefsHaptics))
            Settings.Set(ZavoConstants.PlayerPrefsHaptics, 1);
        OfflineMatchLoader.instance.SendKeptResult();
    }

    /// <summary>Announces the sale that the server has set, while it lasts.</summary>
    public void CheckSaleIsActive()
    {
        string announced = BackendServicesController.Instance.GetRemoteConfigValue(RemoteKeys.Sale_Object, "");
        if (announced.Length == 0 || ReadSale(announced) is not { } sale)
            return;
        DateTime start = DateTime.UnixEpoch.AddMilliseconds(sale.Sale_Start_Timestamp);
        DateTime end = DateTime.UnixEpoch.AddMilliseconds(sale.Sale_End_Timestamp);
        DateTime now = CustomerDataController.Instance.ServerTime;
        if (start <= now && now < end)
            Events.Emit(new ShopSaleModalOpts(
                sale.Header, sale.Description, start, end, sale.Sale_Product_Image, sale.Sale_Background_Image));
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
            Events.Emit(new DataPackModalOpts(InitialiseGameFlow, canClose: false));
    }

    /// <summary>False when the user must choose again. Who never chose one goes on with the built-in pack.</summary>
    private bool RestoreDataPack()
    {
        int pack = StaticData.DataPackIDUsed = Settings.GetInt(DataPackDownloader.ChosenPackSetting, DataPackDownloader.NoPack);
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
            CountSession();
        }
        if (GameModeSelect.StandaloneMatch && GetCurrentGamestate() != GameStatePending.NewUser)
            MatchZavoStandalone.Run();
        GameModeSelect.StandaloneMatch = false;
        // The shop that makes the offer is still to come.
        bool canOffer = ModalController.Has(UIConstants.Modal.ShopProductAd);
        if (canOffer && GetCurrentGamestate() == GameStatePending.ReturningUser
            && RemoteDefaults.ProductPromoConfigValues.ShowOnLaunch)
            StartRoutine(DelayShopAdPopup());
    }

    private void CountSession()
    {
        if (IsOnboarding)
            return;
        Settings.Set(SessionNumberSetting, Settings.GetInt(SessionNumberSetting) + 1);
    }

    private IEnumerable<Wait> DelayShopAdPopup()
    {
        yield return Wait.Seconds(PromotionDelaySeconds);
        Events.Emit(new ShopProductAdModalOpts());
    }
}
