namespace Zavo;

/// <summary>
/// A second way into the game, for taking pictures of it: the user is signed in and all is loaded, but he is led nowhere
/// and the visit is not counted.
/// </summary>
public sealed class MarketingSceneInit : Component
{
    private BackendServicesController servicesController = null!;
    private bool didInit;

    public static void Build(Scene scene)
    {
        GameObjects.Make();
        UIController.AddTo(scene);
        scene.Add(new SceneObject(nameof(SignInController))).Add<SignInController>();
        scene.Add(new SceneObject(nameof(MarketingSceneInit))).Add<MarketingSceneInit>();
    }

    protected override void OnCreated()
    {
        GameModeSelect.SkipGamestate = true;
        servicesController = new BackendServicesController(Settings.GetText(InitGameSplashScreen.LinkPrefixSetting));
        servicesController.SetAuthenticator(SignInController.Instance);
        servicesController.Initialise();
    }

    protected override void OnDestroyed() => GameModeSelect.SkipGamestate = false;

    /// <summary>The game's data are asked for in the user's name, so his account comes first.</summary>
    protected override void OnUpdate()
    {
        if (didInit || !InitGameSplashScreen.InitialiseFlag.InitialisingDone())
            return;
        didInit = true;
        LoadGame();
    }

    private static async void LoadGame()
    {
        Task<bool> loading = ZavoController.Instance.LoadGameData();
        ModalController.Instance.ShowSpinnerModalForTask(loading);
        await loading;
        UIController.Instance.GetCurrentScreen()?.SetActive(false);
        ZavoController.Instance.LoadFirstScreen();
    }
}
