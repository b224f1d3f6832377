namespace Zavo;

/// <summary>Starts the server's side of the game behind the loading bar, and says when the bar may end.</summary>
public sealed class InitGameSplashScreen : Component
{
    /// <summary>Where links into the game begin.</summary>
    public const string LinkPrefixSetting = "linkPrefix";

    /// <summary>Objects that outlive scenes and must go before another user's game begins.</summary>
    private static readonly string[] ofOneUser =
    [
        "PlayerSpotLightSceneController", "SceneManager", "AchievementController", "ImageController", "DataPackController",
        "ShopPurchaseManager", "OpsController", "AudioController", "ApplicationEventHandler", "GameContainer",
    ];

    public static InitGameSplashScreen? Instance { get; internal set; }

    public BackendServicesController servicesController { get; private set; } = null!;
    public SignInController signInController { get; private set; } = null!;

    // Of the splash scene.
    public SplashController? splashController;
    public Text? authenticationText, countdownText;

    protected override void OnCreated()
    {
        if (Instance.Exists())
        {
            Instance.TakeOver(this);
            Object.Destroy();
            return;
        }
        Instance = this;
    }

    protected override void OnStart() => InitGame();

    public void SetAnimationDone() => InitialiseFlag.AnimationDone = true;

    /// <summary>The text is that of the step; the bar never goes back.</summary>
    public void SetAuthenticationProgress(string key, float fill)
    {
        if (authenticationText.Exists())
            authenticationText.Value = Translation.GetText(key);
        if (splashController.Exists())
            splashController.SetLoadingBar(fill);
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
        signInController.SignIn = SignIn;
        signInController.OnCountdownUpdate = ShowCountdown;
        AdsController.Instance.GetValue = GetValue;
        servicesController.Initialise();
    }

    private void SignIn(GamesCredential credential)
    {
        SetAuthenticationProgress("qev-signing-in", 0.75f);
        signInController.EnterWith(credential);
    }

    private void ShowCountdown(string text, bool enabled)
    {
        if (!countdownText.Exists())
            return;
        countdownText.Value = text;
        countdownText.SetActive(enabled);
    }

    /// <summary>The value of a switch by its name, or what is built in.</summary>
    public string GetValue(string key)
    {
        try
        {
            return servicesController.GetRemoteConfigValue(Enum.Parse<RemoteKeys>(key), RemoteDefaults.Find(key) ?? "");
        }
        catch (ArgumentException unknown)
        {
            Debug.LogError(unknown.Message);
            throw;
        }
    }

    /// <summary>The start runs again from its first step, with nothing left of the user before.</summary>
    private void ReloadAccount()
    {
        InitialiseFlag.Clear();
        ZavoController.Instance.Events.RemoveAllListeners();
        UIController.CurrentScreen = UIConstants.Screen.None;
        BackendServicesController.ServicesReady = servicesController.GameFirstTimeRunSetUpDone = false;
        foreach (string name in ofOneUser)
            Scenes.Find(name)?.Destroy();
        Scenes.Load(SceneController.Scenes.Splash);
    }

    /// <summary>The splash was loaded again: this one goes on with the new scene's parts.</summary>
    private void TakeOver(InitGameSplashScreen newer)
    {
        (splashController, authenticationText, countdownText) =
            (newer.splashController, newer.authenticationText, newer.countdownText);
        servicesController.Initialise();
    }

    /// <summary>What the loading bar waits for.</summary>
    public static class InitialiseFlag
    {
        public static bool ServicesDone { get; set; }
        public static bool SignInDone { get; set; }
        public static bool AnimationDone { get; set; }

        public static bool InitialisingDone() => ServicesDone && SignInDone;

        public static void Clear() => ServicesDone = SignInDone = false;
    }
}
