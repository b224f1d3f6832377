namespace ME;

/// <summary>
/// All that the engine wants of the pages and tools around a match, which it may not name. Whoever shows one fills its slots;
/// an empty slot is skipped. Every match gets a new table.
/// </summary>
public sealed class PageSlots
{
    public static PageSlots Instance { get; private set; } = new();

    public Action<cPlayer, Colour>? SetupMinimapPlayer;
    public Action<cPlayer, bool>? SetMinimapPlayerActive;
    public Action<float>? UpdateMinimap;
    public Action<bool>? ShowMinimap;

    public Action? ShowOverview, HideOverview;

    /// <summary>The overview's rows of other matches: their parent, their heading, and the maker of one row.</summary>
    public SceneObject? LiveScoresPanel;
    public Text? AllGamesHeader;
    public Func<Widget>? MakeLiveScoreRow;

    /// <summary>Takes the loading cover away: with true at once, else after its wait.</summary>
    public Action<bool>? OnLoadingDone;

    /// <summary>Hands the changes of the tactics screen to the engine.</summary>
    public Action? ApplyTacticsChanges;

    public bool HidePlayerCards;
    public Action? ShowTeamLineUps, OnIntroSkipped;
    public Action<string>? PlayOverlayAnimation, TriggerOverlayAnimation;

    public Func<bool>? IsSwipeVisible;
    public Action? DisplaySwipe;

    /// <summary>Hands a player to the tackle and set-piece markers on his figure.</summary>
    public Action<cPlayer>? LinkPlayerMarkers;
    public Func<cPlayer, bool>? CanShowCircle;
    public Action<bool>? ShowTackleLine;

    /// <summary>Lets the controls act on a gesture that waited for this match time.</summary>
    public Action<float>? QueuedUpdate;

    /// <summary>What keeps running for a frame must stop looking at the match, and let go of it.</summary>
    public Action? MatchQuitting;

    /// <summary>Space, K, L, 1 to 3 and Backspace rule time. Off for players, whose controls use the same keys.</summary>
    public bool ReadsDeveloperKeys;

    /// <summary>Where the developers' options open once, if not over the pitch.</summary>
    public Func<SceneObject?>? TakeDebugParent;

    /// <summary>A line for the display of a figure's blend graph.</summary>
    public Action<SceneObject, string>? AddVisualEngineState;

    public static void Reset() => Instance = new PageSlots();
}
