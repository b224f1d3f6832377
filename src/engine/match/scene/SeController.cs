namespace ME;

/// <summary>
/// The controller of the running match as the engine sees it: shown time, the user's side, modes, developer switches
/// and the slots through which the engine tells the scene what happens. Without a scene every slot is simply empty.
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
    public enum SkipReason
    {
        NONE, REFEREE, PHYSIO, SUB, GOAL_CELEBRATION, REPLAY_1, REPLAY_2, PREMATCH_LINEUP, POSTMATCH, HALFTIME, SUBS
    }
    public enum MatchResult { WON, DRAW, LOST }
    public enum PlayDirection { NONE, MOVING_LEFT_TO_RIGHT, MOVING_RIGHT_TO_LEFT }
    public enum PlayerAnimLayers
    {
        BASE_LAYER, UPPER_BODY, UPPER_BODY_NO_ROOT, REFEREE, LINESMAN, PHYSIO, READY_TO_ACT, ACTIONS_PREV, ACTIONS_CURR
    }

    public delegate bool ShouldOverrideFoul(cPlayer tackler, cPlayer tackled);
    public delegate Vector3 GetBallPositionInWorld(float time);
    public delegate string EventSummary();
    public delegate void UpdateMatchEditorPlayerColliders(cPlayer player, bool editorOpening);

    private static SeController? current;

    /// <summary>The one live controller. A match without a scene gets a plain one on first use.</summary>
    public static SeController instance
    {
        get => current ??= new SeController();
        set => current = value;
    }

    public static int NUM_PLAYERS = 18;
    public static int highlightMode = HIGHLIGHT_KEY;
    public static bool quickMatchShowingHighlight;
    public static bool refereeActionStarted = true;
    public static float FrameDeltaTime;
    public cDebugMatch? debugMatch;

    public static Action? OnStartSeController;
    public static Action? OnStartSeControllerDone;
    public static Action? StaticCleanup;
    public static Action? OnStartReplay;
    public static Action? OnUpdateSeController;
    public static Action<cSoccerEngine>? MatchOverVorn;

    public static bool InFastMode => highlightMode == HIGHLIGHT_NONE && !quickMatchShowingHighlight;
    public static bool InZavoMode => highlightMode == HIGHLIGHT_ZAVO;
    public static bool InteractionsAllowed => highlightMode == HIGHLIGHT_ZAVO;

    public int seed = 2;
    public cSoccerEngine? quon;
    public float time;
    public float updateTimeVal;
    public float liveTime;
    public float deltaTime;
    public float matchFinishTime;
    public float matchHalfTime;
    public float timeLastFrame = 99999f;
    public bool matchRunning = true;
    public bool matchQuitting;

    public float timeScaleVal = 1f;
    public float eventTimeScale = 1f;
    public int speedLevel;
    public float[] matchSpeeds = [1f, 1f, 1f, 1f, 1f];
    public float QuickMatchSpeed = 37f;
    public float LowEndQuickMatchSpeed = 14f;
    public bool manualTimeControl;
    public bool manualPaused;
    public bool inDeadballSpeedup;
    public bool enteringRealtime;
    public bool enteredRealtime;
    public int swipeShownStage;
    public bool enteringHighlight;

    public MatchViewType currentMatchView = MatchViewType.View_3D;
    public int currentHighlightView = 1;
    public eReplayType replaysEnabled = eReplayType.Enabled;
    public bool quickMatchHighlightsEnabled = true;
    public bool quickMatchReplaysEnabled = true;
    public TeamID homeAway;
    public bool isHome = true;
    public bool flipPitch;
    public bool swappedEnds;
    public int showPlayerNames = 1;
    public int showPlayerFitness;

    public bool started;
    public bool MatchLoadersComplete;
    public bool completedFirstUpdate;
    public bool kickedOff;
    public bool matchStarted;
    public bool matchFinished;
    public bool reachedHalfTime;
    public bool matchOutroStarted;
    public bool matchFullTimeOutroStarted;
    public bool matchHalfTimeOutroStarted;
    public bool shootoutEndOutroStarted;
    public bool shootout;
    public bool tacticsAllowed;
    public bool tacticsOpen;
    public bool quickMatchScreenExists;
    public bool matchPausing;
    public bool matchPaused;
    public bool inEditMode;
    public bool editModePaused = true;
    public bool hasSentOffPlayer;

    public eMatchReplayPhase currentReplayPhase;
    public bool replayRequested;
    public float replayBeginTime;
    public float replayEndTime;
    public float replayResetTime;
    public float lastReplayTime;
    public bool shownTransitionAnimation;
    public SkipReason currentSkip;

    public TeamID ScoringTeam;
    public int ScoringPlayerId;
    public float lastEventTime;
    public int lastPlayerOnBall;
    public int[] lastLinesmenStates = new int[2];
    public bool physioVisible = true;

    public FixtureInformation? fixtureInfo;
    public TacticInfo? seTacticInfo;
    public cTactics? homeTactics;
    public cTactics? awayTactics;
    public Vorn_PlayerEnergy playerInputEnergy = null!;
    public MERunEventManager? RunEventManager = new();
    public MEVariableMirror MEMirror = new();
    public MatchEventESIConverter meEventConverter = MatchEventESIConverter.Instance;

    public PlayerObjectBridge PlayerObjectBridge = new();
    public CutscenesBridge CutsceneBridge = new();

    public GetBallPositionInWorld? GetBallPos;
    public Action<EntityId, int, TeamID, Person>? OnVisualGenerated;
    public Action? OnCleanup;
    public Action<cState>? OnNewState;

    /// <summary>Unlike <see cref="OnNewState"/>, told of every state, also of one that is shorter than a frame.</summary>
    public Action<cState>? OnStateShown;
    public Action<float>? OnFrameUpdate;
    public Action<int, TeamID, float, int, int>? OnNewStateData;
    public Action<float>? OnRollback;
    public Action<float, float>? OnMatchSetTime;
    public Action? OnMatchEnd;
    public Action? OnMatchKickoff;
    public Action<float>? OnVisualRollback;
    public EventSummary? GetEventSummary;
    public Action<cPlayer, bool>? SetPlayerActive;
    public UpdateMatchEditorPlayerColliders? UpdatePlayerCollider;
    public ShouldOverrideFoul? CheckToOverrideFoul;
    public Action<float>? OnChangeTimeScale;
    public Action<bool>? SetControlsVisible;
    public Action<bool>? ShowSkip;

    /// <summary>Every person of the match by the number of its entity id, in the order of creation.</summary>
    public SerializableDictionary<long, cPerson> PersonDictionary = new();

    public bool debugStandstill;
    public bool debugTriggerShootout;
    public bool debugSpeedThrough;
    public bool debugMarkingEnabled = markingDefault;
    public bool debugPressurePOBEnabled = pressureDefault;
    public bool debugNoOffsides;

    /// <summary>Clearance, hold-up and stand-off compete with the other plans.</summary>
    public bool debugAllScorers;
    public bool debugKnobbleBots;
    public bool debugNoBotPass;
    public bool debugNoLongballError;
    public bool debugNoPassError;
    public bool debugNoCrossError;
    public bool debugNoShotCurl;
    public bool debugFormationsFromOppositionPositions = true;
    public bool debugReplayPause = true;
    public bool debugDeadballSpeedup = true;
    public bool debugUseAheadTime = true;
    public bool debugSpotHome = true;
    public int debugSpotType = 2;
    public int[] debugForceFouls = new int[2];
    public int debugForceInjuries;
    public float debugGameSpeed = 1f;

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
    public cTactics? YourTactics => homeAway == TeamID.HOME ? homeTactics : awayTactics;
    public cTactics? OppTactics => homeAway == TeamID.HOME ? awayTactics : homeTactics;
    public Vorn_PlayerEnergy PlayerEnergy => playerInputEnergy;

    public float timeScale
    {
        get => timeScaleVal;
        set
        {
            OnChangeTimeScale?.Invoke(value);
            timeScaleVal = value;
        }
    }

    /// <summary>Builds the engine and with it the match. Its fixture, unless one is set, is the hub's.</summary>
    public void StartSeController()
    {
        OnStartSeController?.Invoke();
        OnStartSeController = null;
        fixtureInfo ??= MatchdayData.matchFixture?.CurrentFixture;
        playerInputEnergy = new Vorn_PlayerEnergy();
        quon = new cSoccerEngine(seed, this);
        TouchesMoniter.Instance.Cleanup();
        MatchEventManager.OnMatchStart();
        started = true;
    }

    public bool IsHome
    {
        get => isHome;
        set
        {
            isHome = value;
            flipPitch = !value;
        }
    }
}
