namespace Zavo;

/// <summary>Starts the server's side of the game behind the loading bar, and says when the bar may end.</summary>
public sealed class InitGameSplashScreen : Component
{
    /// <summary>Where links into the game begin.</summary>
    private const string LinkPrefixSetting = "linkPrefix";

    /// <summary>Objects that outlive scenes and must go before another user's game begins.</summary>
    private static readonly string[] ofOneUser =
    [
        "PlayerSpotLightSceneController", "SceneManager", "AchievementController", "ImageController", "DataPackController",
        "ShopPurchaseManager", "OpsController", "AudioController", "ApplicationEventHandler", "GameContainer",
    ];

    public static InitGameSplashScreen? Instance { get; private set; }

    public BackendServicesController servicesController { get; private set; } = null!;
    public SignInController signInController { get; private set; } = null!;

    // Of the splash scene.
    public SplashController? splashController;
    public Text? authenticationText, countdownText;

    protected override void OnCreated()
    {
        if (Instance is { IsAlive: true })
        {
            Instance.TakeOver(this);
            Object.Destroy();
            return;
        }
        Instance = this;
    }

    protected override void OnStart() => InitGame();

    /// <summary>The text is that of the step; the bar never goes back.</summary>
    public void SetAuthenticationProgress(string key, float fill)
    {
        if (authenticationText is { IsAlive: true })
            authenticationText.Value = Translation.GetText(key);
        if (splashController is { IsAlive: true })
            splashController.SetLoadingBar(fill);
    }

    public static void SetAnimationDone() => InitialiseFlag.AnimationDone = true;

    public string GetValue(string key)
    {
        try
        {
            var known = Enum.Parse<RemoteKeys>(key);
            return servicesController.GetRemoteConfigValue(known, BackendServicesController.BuiltInDefault(known) ?? "");
        }
        catch (ArgumentException)
        {
            Debug.LogError($"There is no switch \"{key}\".");
            throw;
        }
    }

    private void InitGame()
    {
        signInController = Scenes.Persistent.Add(new SceneObject("SignInController")).Add<SignInController>();
        servicesController = new BackendServicesController(Settings.GetText(LinkPrefixSetting));
        servicesController.SetAuthenticator(signInController);
        signInController.OnBeginLoadOfOtherUser = ReloadAccount;
        signInController.IsControllerReady = static () => BackendServicesController.ServicesReady;
        signInController.IsFirstTimeRunSetUpDone =
            () => servicesController.GameFirstTimeRunSetUpDone = InitialiseFlag.InitialisingDone();
        signInController.SignOut = SignInService.Instance.SignOut;
        signInController.OnCountdownUpdate = ShowCountdown;
        servicesController.Initialise();
    }

    private void ShowCountdown(string text, bool enabled)
    {
        if (countdownText is not { IsAlive: true })
            return;
        countdownText.Value = text;
        countdownText.SetActive(enabled);
    }

    /// <summary>The start runs again from its first step, with nothing left of the user before.</summary>
    private void ReloadAccount()
    {
        InitialiseFlag.Clear();
        BackendServicesController.ServicesReady = false;
        servicesController.GameFirstTimeRunSetUpDone = false;
        foreach (string name in ofOneUser)
            Scenes.Find(name)?.Destroy();
        Scenes.Load("Splash");
    }

    /// <summary>The splash was loaded again: this one goes on with the new scene's parts.</summary>
    private void TakeOver(InitGameSplashScreen newer)
    {
        (splashController, authenticationText, countdownText) = (newer.splashController, newer.authenticationText, newer.countdownText);
        servicesController.Initialise();
    }

    /// <summary>What the loading bar waits for.</summary>
    public static class InitialiseFlag
    {
        public static bool ServicesDone { get; set; }
        public static bool SignInDone { get; set; }
        public static bool AnimationDone { get; set; }

        public static bool InitialisingDone() => ServicesDone && SignInDone;

        public static void Clear() => ServicesDone = SignInDone = AnimationDone = false;
    }
}
