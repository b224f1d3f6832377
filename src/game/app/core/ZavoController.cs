namespace Zavo;

/// <summary>
/// The one controller of the game around the match. Its object outlives every scene and page, so what must not end
/// with a page runs here.
/// </summary>
public sealed partial class ZavoController : Component
{
    /// <summary>How something is paid for; the server knows these numbers.</summary>
    public enum PurchaseTypeZavo { premiumCurrency, FreeCurrency, EntirelyFree, RealCurrency, InAppPurchase }

    public static ZavoAccount Zavoaccount { get; set; } = new();

    public static ZavoController Instance { get; internal set; } = null!;

    /// <summary>Set by a match server that says its match is the tutorial.</summary>
    public static bool launchTutorial { get; set; }

    /// <summary>What the server last said to a developer's game.</summary>
    public static string LatestResponse { get; internal set; } = "";

    /// <summary>The built-in names are those of the large data pack; no pack of the user's own is looked for.</summary>
    public static bool LoadPremiumDatapackAsDefault { get; set; } = true;

    public EventManager Events { get; private set; } = null!;
    public InternetHandler InternetHandler { get; private set; } = null!;
    public ServerCallController ServerCallController { get; private set; } = new();
    public ShopLoader ShopLoader { get; private set; } = new();
    public MainSceneLaunchFlowController? MainSceneLaunchFlow { get; internal set; }
    public NewsfeedController? NewsfeedController { get; private set; }

    /// <summary>Of the last match that ended.</summary>
    public PostMatchController? PostMatchController { get; set; }

    public int matchesPlayedThisSession { get; private set; }

    /// <summary>Footballers in the built-in data pack and in the one in use.</summary>
    public int staticDataPackPlayerCount { get; set; }
    public int currentDataPackPlayerCount { get; set; }

    protected override void OnCreated()
    {
        if (Instance.Exists())
        {
            Object.Destroy();
            return;
        }
        Instance = this;
        Events = new EventManager();
        InternetHandler = Object.GetOrAdd<InternetHandler>();
    }

    public GameStatePending GetCurrentGamestate() =>
        MainSceneLaunchFlow?.playerGameStateData.gameState ?? GameStatePending.NewUser;

    /// <summary>Nothing is announced or offered to a user who is still being led.</summary>
    public bool IsOnboarding => GetCurrentGamestate() is GameStatePending.NewUser or GameStatePending.FirstMatchCompleted;

    public void MatchPlayed()
    {
        matchesPlayedThisSession++;
        if (AdsController.Instance.Exists())
            AdsController.Instance.matchesSinceLastInterstitial++;
    }

    /// <summary>What has yet to begin is news when it does.</summary>
    public void MarkNewsfeedItemsViewed()
    {
        List<string> viewed = NewsfeedController.Viewed();
        foreach (NewsfeedData item in
            CustomerDataController.Instance.CustomerDataHolder.NewsfeedData.Where(NewsfeedController.HasBegun))
        {
            if (item.ItemID != null && !viewed.Contains(item.ItemID))
                viewed.Add(item.ItemID);
        }
        Settings.Set(NewsfeedController.ViewedSetting, JsonConvert.SerializeObject(viewed, Formatting.Indented));
    }
}
