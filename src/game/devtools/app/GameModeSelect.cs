namespace Zavo;

/// <summary>A start page for those who work on the game: into it as usual, into a new season, or past the launch flow.</summary>
public sealed class GameModeSelect : Component
{
    public const string Scene = "GameModeSelect";

    /// <summary>What the game's pages need before all else, and the name with which its pictures begin here.</summary>
    private static readonly (string Key, string Pictures)[] sharedArtwork =
    [
        ("NameplateSpriteSheet", "NameplateCosmetics["), ("SmallPlayerCard", "SmallPlayerCard"),
        ("LargePlayerCard", "LargePlayerCard"), ("LargePlayerCardSpriteSheet", "LargePlayerCard"),
        ("SmallPlayerCardSpriteSheet", "SmallPlayerCard"), ("KitSpriteSheet1", "KitCosmetics["),
        ("KitSpriteSheet2", "KitCosmetics["), ("KitSpriteSheet3", "KitCosmetics["), ("BadgeSpriteSheet1", "BadgeCosmetics["),
        ("BadgeSpriteSheet2", "BadgeCosmetics["),
    ];

    private readonly Button vexlaneBtn, newSeasonTestBtn, settingsBtn, skipGameStateBtn;
    private readonly Widget loadSpinner, leavingSpinner;

    private GameModeSelect(out Widget page)
    {
        page = new Widget
        {
            Name = Scene,
            Content =
            [
                new Ground(),
                new Column
                {
                    Name = "MultiPlayer", Width = 640, Gap = 16, Anchor = Anchor.Centre,
                    Content =
                    [
                        new Text("Brisvale", Look.Title) { Align = 0.5f },
                        vexlaneBtn = new Button(kind: ButtonKind.Main) { Name = "SelectBtn" },
                        newSeasonTestBtn = new Button("New season") { Name = "NewSeasonTest" },
                        skipGameStateBtn = new Button("Skip the launch flow") { Name = "SkipGameState" },
                        settingsBtn = new Button("Settings") { Name = "Settings" },
                        loadSpinner = new Spinner { Name = "LoadSpin", Anchor = Anchor.TopCentre },
                    ],
                },
                leavingSpinner = new Spinner { Name = "Spinner", Anchor = Anchor.BottomCentre, Margin = 64 }.Hidden(),
                new Text("", Look.Small) { Name = "ApiText", Anchor = Anchor.BottomLeft, Margin = 32 }.As(out Text apiText),
            ],
        };
        page.Add(new GraphicsAPI(apiText));
    }

    /// <summary>The first page opens without the launch flow.</summary>
    public static bool SkipGamestate { get; set; }

    /// <summary>A match of the user's club begins as soon as the game has loaded, once.</summary>
    public static bool StandaloneMatch { get; set; }

    /// <summary>The game begins as if a major season had ended.</summary>
    public static bool NuvraTestSeason { get; set; }

    public static void Build(Scene scene)
    {
        var select = new GameModeSelect(out Widget page);
        page.Add(select);
        scene.Add(page);
    }

    public void SetupButtons()
    {
        vexlaneBtn.Text = Translation.GetText("zavo-play-game");
        vexlaneBtn.Clicked = Enter;
        newSeasonTestBtn.Clicked = () =>
        {
            NuvraTestSeason = true;
            Enter();
        };
        skipGameStateBtn.Clicked = () =>
        {
            SkipGamestate = true;
            Enter();
        };
        settingsBtn.Clicked = () =>
        {
            ModalController.DeepLinkModal = UIConstants.Modal.Settings;
            Enter();
        };
        ShowButtons(false);
    }

    /// <summary>All of it comes with the game, so it is only made anew. Without one part the game isn't entered.</summary>
    public async Task DownloadAddressableDependencies()
    {
        Util.ForceGarbageCollection();
        if (AddressablesController.Instance.Exists())
            AddressablesController.Instance.ClearCache();
        foreach ((string key, string pictures) in sharedArtwork)
        {
            await Task.Yield();
            if (!Resources.Names.Any(name => name.StartsWith(pictures, StringComparison.Ordinal)))
                throw new InvalidOperationException($"The shared artwork \"{key}\" is missing, so the game can't be entered.");
        }
        if (IsAlive)
            ShowButtons(true);
    }

    protected override async void OnStart()
    {
        SetupButtons();
        await DownloadAddressableDependencies();
    }

    public IEnumerable<Wait> LoadVexlaneScene()
    {
        ShowSpinner();
        yield return Wait.EndOfFrame;
        if (!LoadSplashIfRequired())
            ResourceController.FirstLoadIntoGame();
    }

    public void ShowSpinner() => leavingSpinner.SetActive(true);

    /// <summary>Whoever isn't signed in yet gets into the game by the loading page.</summary>
    public static bool LoadSplashIfRequired()
    {
        if (InitGameSplashScreen.InitialiseFlag.InitialisingDone())
            return false;
        Scenes.Load(SceneController.Scenes.Splash);
        return true;
    }

    private void Enter()
    {
        ShowButtons(false);
        StartRoutine(LoadVexlaneScene());
    }

    private void ShowButtons(bool areShown)
    {
        foreach (Button button in (Button[])[vexlaneBtn, settingsBtn, newSeasonTestBtn, skipGameStateBtn])
            button.SetActive(areShown);
        loadSpinner.SetActive(!areShown);
    }
}
