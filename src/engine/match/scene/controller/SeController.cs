namespace ME;

/// <summary>
/// The one director of a match: it owns the engine, moves the shown time and tells picture, sound and pages of it. In a scene
/// a <see cref="SeControllerDriver"/> gives it frames; a match without a scene only starts its
/// engine and leaves every slot empty.
/// </summary>
public partial class SeController
{
    public const int HIGHLIGHT_FULL = 0;
    public const int HIGHLIGHT_KEY = 1;
    public const int HIGHLIGHT_EXTENDED = 2;
    public const int HIGHLIGHT_COMMENTARY = 3;
    public const int HIGHLIGHT_DEBUG = 4;
    public const int HIGHLIGHT_NONE = 5;
    public const int HIGHLIGHT_ZAVO = 6;

    public const float IndependentEnergyUseMultiplier = 1f;
    public const bool markingDefault = true;
    public const bool pressureDefault = true;

    public const int NoInjuries = 1;
    public const int LotsOfInjuries = 2;
    public const int testCorners = 0;
    public const int testFreeKick = 1;
    public const int testThrowIns = 2;
    public const int testGoalKicks = 3;
    public const int giveAway = 4;
    public const int keeperKicks = 5;

    public const float CAMERA_GOAL_LOCK_DISTANCE = 256f;
    public const float REAL_PITCH_W_SCALE = 1f;
    public const float REAL_PITCH_L_SCALE = 1f;
    public const float REAL_PITCH_H_SCALE = 1f;
    public const float REAL_PITCH_W_OFFSET = 0f;
    public const float REAL_PITCH_L_OFFSET = 0f;
    public const float REAL_PITCH_H_OFFSET = -0.05f;

    public const float MinTimeTo5050ForInput = 0.1f;
    public const float REPLAY_START_DELAY = 2f;
    public const float REPLAY_PART_1_DURATION = 8f;
    public const float REPLAY_PART_2_DURATION = 6f;
    public const float REPLAY_PART_1_TIMESCALE = 0.75f;
    public const float REPLAY_PART_2_TIMESCALE = 0.6f;

    public enum MatchViewType { View_3D = 1, View_2D = 2 }
    public enum eReplayType { Enabled = 1, Disabled = 2 }
    public enum eMatchReplayPhase { NONE, PART_1, PART_2 }
    public enum MatchResult { WON, DRAW, LOST }
    public enum PlayDirection { NONE, MOVING_LEFT_TO_RIGHT, MOVING_RIGHT_TO_LEFT }

    public enum SkipReason
    {
        NONE, REFEREE, PHYSIO, SUB, GOAL_CELEBRATION, REPLAY_1, REPLAY_2, PREMATCH_LINEUP, POSTMATCH, HALFTIME, SUBS,
    }

    public enum PlayerAnimLayers
    {
        BASE_LAYER, UPPER_BODY, UPPER_BODY_NO_ROOT, REFEREE, LINESMAN, PHYSIO, READY_TO_ACT, ACTIONS_PREV, ACTIONS_CURR,
    }

    public delegate bool ShouldOverrideFoul(cPlayer tackler, cPlayer tackled);
    public delegate Vector3 GetBallPositionInWorld(float time);
    public delegate string EventSummary();
    public delegate void UpdateMatchEditorPlayerColliders(cPlayer player, bool editorOpening);

    /// <summary>Null between two matches.</summary>
    public static SeController instance = null!;

    public static int NUM_PLAYERS = 18;
    public static int highlightMode = HIGHLIGHT_KEY;
    public static bool quickMatchShowingHighlight;
    public static bool refereeActionStarted = true;
    public static float FrameDeltaTime;

    /// <summary>Where the controller's own object stands in the scene.</summary>
    public static Vector3 localPos, localEuler, localScale = Vector3.One;

    /// <summary>Raised once, when the slot tables are there to be bound.</summary>
    public static Action? OnStartSeController;
    public static Action? OnStartSeControllerDone;
    public static Action? StaticCleanup;
    public static Action? OnStartReplay;
    public static Action? OnUpdateSeController;
    public static Action<cSoccerEngine>? MatchOverVorn;

    private readonly ShownPace pace;
    private readonly ShownPlayers players;
    private readonly LiveClock liveClock;
    private readonly PitchTaps taps;
    private readonly PressedSkip skip;
    private readonly OfficialsWatch officials;
    private readonly MatchOutro outro;

    public SeController()
    {
        (pace, players, liveClock, taps) = (new(this), new(this), new(this), new(this));
        (skip, officials, outro) = (new(this), new(this), new(this));
    }

    public static bool InFastMode => InQuickMatch && !quickMatchShowingHighlight;
    public static bool InZavoMode => highlightMode == HIGHLIGHT_ZAVO;
    public static bool InteractionsAllowed => highlightMode == HIGHLIGHT_ZAVO;

    public cMatch match => cMatch.instance;
    public float MatchTime => time;
    public float updateTime { get => updateTimeVal; set => updateTimeVal = value; }
    public bool IsInReplay => currentReplayPhase != eMatchReplayPhase.NONE;
    public bool IsMatchPaused => matchPaused;
    public bool HasFinishedMatch => matchFinished;
    public bool Started => started;
    public bool InEditMode => inEditMode;
    public bool EditModePaused => inEditMode && editModePaused;
    public float TimeScale => timeScaleVal * debugGameSpeed;
    public int SpeedLevel { get => speedLevel; set => speedLevel = value; }
    public float quickMatchTimesteps => Hub.ShouldUseSlowQuickMode() ? LowEndQuickMatchSpeed : QuickMatchSpeed;
    public bool AllowQuickMatchHighlights { get => quickMatchHighlightsEnabled; set => quickMatchHighlightsEnabled = value; }
    public bool AllowQuickMatchReplays { get => quickMatchReplaysEnabled; set => quickMatchReplaysEnabled = value; }
    public Vector2 MatchViewTimes => matchViewTimes;
    public cTactics? YourTactics => homeAway == TeamID.HOME ? homeTactics : awayTactics;
    public cTactics? OppTactics => homeAway == TeamID.HOME ? awayTactics : homeTactics;
    public Vorn_PlayerEnergy PlayerEnergy => playerInputEnergy;
    public Assets.Character.KitData kitHelper => fixtureKitHelper;
    public SceneObject Ball => ball;
    public v3d BallPos => ballPos;
    public Picture? HomeBadge => homeBadge;
    public Picture? AwayBadge => awayBadge;
    public Picture? LeagueBadge => leagueBadge;
    public Picture? HomeSponsor => homeSponsor;
    public Picture? AwaySponsor => awaySponsor;

    /// <summary>Despite its name, true while no offside is called.</summary>
    public bool OffsidesEnabled { get => debugNoOffsides; set => debugNoOffsides = value; }
    public bool UseNewF2B => debugFormationsFromOppositionPositions;
    public int[] DebugForceFouls => debugForceFouls;
    public int DebugForceInjuries { get => debugForceInjuries; set => debugForceInjuries = value; }

    public float timeScale
    {
        get => timeScaleVal;
        set
        {
            OnChangeTimeScale?.Invoke(value);
            timeScaleVal = value;
        }
    }

    public bool IsHome
    {
        get => isHome;
        set => (isHome, flipPitch) = (value, !value);
    }

    private static MatchdayData Hub => MatchdayData.instance;
    private static PageSlots Pages => PageSlots.Instance;
    internal static bool InQuickMatch => highlightMode == HIGHLIGHT_NONE;
    private bool IsCutscenePlaying => CutsceneBridge.IsCutscenePlaying?.Invoke() == true;
    internal bool ArePlayersVisible => CutsceneBridge.AreCutscenePlayersVisible?.Invoke() == true;

    public void SetToRealTime() => speedLevel = 0;
}
