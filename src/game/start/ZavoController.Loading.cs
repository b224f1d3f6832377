namespace Zavo;

// Everything that must be there before the first page.
public sealed partial class ZavoController
{
    private const int MostAttempts = 5, PauseMilliseconds = 1000;

    /// <summary>These run side by side; each says what it is for when it has finished.</summary>
    private readonly (ServerCallTask Call, string LoadingText)[] catalogueCalls =
    [
        (new GetUpdatedCosmetics(), "zavo-loading"),
        (new GetUpdatedPacks(), "loading-assets"),
        (new GetInitialPlayerData(), "loading-players"),
        (new GetSpotlightPlayers(new RefreshSpotlight(true), -1, ""), "loading-squad"),
    ];

    private readonly (ServerCallTask Call, string LoadingText) shopCall = (new GetUpdatedShopProducts(), "loading-shop");

    /// <summary>
    /// False when the server didn't answer after several attempts. While it is being looked after, the maintenance page
    /// opens and the load fails.
    /// </summary>
    public async Task<bool> LoadGameData()
    {
        ShowLoadingText("loading-assets");
        // The first echo may have gone out before the server was there, and no press counts until one is answered.
        InternetHandler.LookNow();
        await StaticData.PopulateStaticData();
        CustomerDataController store = CustomerDataController.Instance;
        ServerCallController = new ServerCallController();
        PostMatchController = null;
        MainSceneLaunchFlow?.Unsubscribe();
        MainSceneLaunchFlow = new MainSceneLaunchFlowController();
        NewsfeedController = new NewsfeedController(store.CustomerDataHolder.NewsfeedData);
        if (store.maintenance.Enabled || store.HasMajorSeasonFinishedNotEnded() || store.HasMinorSeasonFinishedNotEnded())
        {
            UIController.Instance.ChangeScreen(UIConstants.Screen.MaintenanceMode);
            ModalController.Instance.CloseAllModal();
            throw new ServerCallException("Server is in maintenence mode.");
        }
        if (Zavoaccount.isBanned)
        {
            ModalController.Instance.CreateModal(UIConstants.Modal.Banned);
            return true;
        }
        SetupShop();
        if (!await LoadingTasks())
            return false;
        ValidateShop();
        return true;
    }

    private void SetupShop()
    {
        ShopLoader = new ShopLoader();
        ShopLoader.Controller.RegisterProductHandler(
            ProductHandler.Purchaser, new ServerPurchaser(ShopLoader),
            [(int)PurchaseTypeZavo.FreeCurrency, (int)PurchaseTypeZavo.premiumCurrency]);
    }

    /// <summary>A shop that stays empty does not keep anybody from playing.</summary>
    private async Task<bool> LoadingTasks()
    {
        bool hasCatalogue = false;
        for (int attempt = 0; attempt < MostAttempts; attempt++)
        {
            bool[] results = await Task.WhenAll(InitLoadingTasks());
            hasCatalogue = results.All(static succeeded => succeeded);
            if (hasCatalogue && await BufferCall(shopCall))
                return true;
            if (!hasCatalogue)
                AnalyticsEventLogger.LogEvent("serverCallsRetry", "retryCounter", $"{attempt}", false);
            await Task.Delay(PauseMilliseconds);
        }
        return hasCatalogue;
    }

    private Task<bool>[] InitLoadingTasks() => [.. catalogueCalls.Select(BufferCall)];

    private async Task<bool> BufferCall((ServerCallTask Call, string LoadingText) step)
    {
        try
        {
            await ServerCallController.RequestServerCallAsync(step.Call);
            ShowLoadingText(step.LoadingText);
            return !step.Call.failed;
        }
        catch (Exception exception)
        {
            Debug.LogException(exception, $"while {step.Call.GetType().Name} ran; it is tried again");
            return false;
        }
    }

    /// <summary>Whatever is wrong with the shop, the game goes on without it.</summary>
    private void ValidateShop()
    {
        try
        {
            ShopLoader.Validate();
        }
        catch (Exception fault)
        {
            Debug.LogError(fault.Message);
            UIController.Instance.ShowToast(Translation.GetText("zavo-error-initialisingshop"));
        }
    }

    private void ShowLoadingText(string key) => Events.Emit(new UpdateLoadingText(Translation.GetText(key)));
}
