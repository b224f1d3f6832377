using Assets.Character;
using VisualEngine;

namespace ME;

public partial class SeController
{
    /// <summary>Only builds the engine: the match then takes the fixture's seed.</summary>
    public int seed = 2;
    public cSoccerEngine? quon;

    /// <summary>The shown time, in the engine's seconds.</summary>
    public float time;
    public float updateTimeVal;

    /// <summary>How far the shown time lies into the shown state.</summary>
    public float liveTime;
    public float deltaTime;
    public float matchFinishTime, matchHalfTime, timeLastFrame = 99999f;
    public bool matchRunning = true, matchQuitting;

    public float timeScaleVal = 1f, eventTimeScale = 1f;
    public int speedLevel;
    public float[] matchSpeeds = [1f, 1f, 1f, 1f, 1f];

    /// <summary>Engine seconds in one frame of a quick match.</summary>
    public float QuickMatchSpeed = 37f, LowEndQuickMatchSpeed = 14f;
    public bool manualTimeControl, manualPaused;
    public bool inDeadballSpeedup, enteringRealtime, enteredRealtime, enteringHighlight;

    /// <summary>Of a dead ball's speed-up: 0 none, 1 the wipe comes, 2 the picture is covered.</summary>
    public int swipeShownStage;

    public MatchViewType currentMatchView = MatchViewType.View_3D;
    public CameraMode currentCameraMode = CameraMode.Vorn;
    public int currentHighlightView = 1;
    public eReplayType replaysEnabled = eReplayType.Enabled;
    public bool quickMatchHighlightsEnabled = true, quickMatchReplaysEnabled = true;
    public MatchView currentView, lastView;

    /// <summary>The user's side.</summary>
    public TeamID homeAway;
    public bool isHome = true, flipPitch, swappedEnds, narrowScreen;

    /// <summary>0 hidden, 1 shown, 2 everybody's.</summary>
    public int showPlayerNames = 1;
    public int showPlayerFitness;
    public float cameraSmoothness = 0.6f;
    public bool nightMatch, useFloodLights;

    public bool started, MatchLoadersComplete, completedFirstUpdate, loadingSpinnerHidden, firstCommentaryShown;
    public bool kickedOff, matchStarted, reachedHalfTime, shootout, matchFinished;
    public bool matchOutroStarted, matchFullTimeOutroStarted, matchHalfTimeOutroStarted, shootoutEndOutroStarted;
    public bool halfTimeTacticsShown, extraTimeTacticsShown, extraHalfTimeTacticsShown;
    public bool tacticsAllowed, tacticsOpen, statsActive, quickMatchScreenExists, hasSentOffPlayer;
    public bool matchPausing, matchPaused, matchControlsShown;
    public bool inEditMode, editModePaused = true;

    public eMatchReplayPhase currentReplayPhase;
    public float replayBeginTime, replayEndTime, replayResetTime, lastReplayTime;
    public bool replayRequested, replayGoalLocation = true, prevInReplay, currInReplay;
    public bool shownTransitionAnimation, InWipeTransition;
    public SkipReason currentSkip;
    public bool skipButtonPressed, skipActionPerformed, skipButtonShown, validToShowSkipButton;

    /// <summary>Who scored the last goal that was shown; of an own goal, his own side.</summary>
    public TeamID ScoringTeam;
    public int ScoringPlayerId;
    public float lastEventTime;
    public int lastPlayerOnBall;
    public int[] lastLinesmenStates = new int[2];
    public bool physioVisible = true;

    /// <summary>Seconds of play shown in the flat view (x) and in the 3D one (y).</summary>
    public Vector2 matchViewTimes;

    public FixtureInformation? fixtureInfo;
    public KitData fixtureKitHelper = null!;
    public KitTextCreator? KitTextCreator;
    public readonly RIKMEController RIKController = new();
    public TacticInfo? seTacticInfo;
    public cTactics? homeTactics, awayTactics;
    public Vorn_PlayerEnergy playerInputEnergy = null!;
    public readonly AbilityLedger Abilities = new();
    public MERunEventManager? RunEventManager = new();
    public MEVariableMirror MEMirror = new();
    public MatchEventESIConverter meEventConverter = MatchEventESIConverter.Instance;
    public cDebugMatch? debugMatch;

    /// <summary>For the picture only.</summary>
    public readonly Random globalRand = new(Chance.Range(0, int.MaxValue));

    /// <summary>Every person of the match by the number of its entity id, in the order of creation.</summary>
    public SerializableDictionary<long, cPerson> PersonDictionary = new();

    public SceneObject ball = null!, ballVisual = null!, ballLookTarget = null!;
    public LineModel? ballDebugLine;
    public v3d ballPos;
    public Quaternion ballRot = Quaternion.Identity;
    public SceneObject? homeStaticGoalNetting, homeDynamicGoalNetting, awayStaticGoalNetting, awayDynamicGoalNetting;

    public PixelPicture? defaultBadge;
    public Picture? homeBadge, awayBadge, leagueBadge;
    public Picture? defaultSponsor, homeSponsor, awaySponsor;
    public object soundOnIcon = "", soundOffIcon = "";
    public SceneObject? matchCanvas, match3DUI, matchOverlay, topPanel, matchViewControls, tacticsControls, tacticsScreen;
    public Widget? matchOverlayCanvas;
    public MatchTimeOfDay? weatherController;
    public MatchAudio? matchAudio;

    public PlayerObjectBridge PlayerObjectBridge = new();
    public CutscenesBridge CutsceneBridge = new();
    public MatchEditorBridge EditorBridge = new();

    public GetBallPositionInWorld? GetBallPos;
    public Action<EntityId, int, TeamID, Person>? OnVisualGenerated;
    public Action? OnCleanup, OnMatchEnd, OnMatchKickoff;
    public Action<cState>? OnNewState;

    /// <summary>The engine is about to resolve a state, ahead of the picture.</summary>
    public Action? OnStateBegins;

    /// <summary>Unlike <see cref="OnNewState"/>, told of every state, also of one that is shorter than a frame.</summary>
    public Action<cState>? OnStateShown;
    public Action<float>? OnFrameUpdate, OnRollback, OnVisualRollback, OnChangeTimeScale;
    public Action<int, TeamID, float, int, int>? OnNewStateData;

    /// <summary>The shown time and the time up to which the engine has simulated.</summary>
    public Action<float, float>? OnMatchSetTime;
    public EventSummary? GetEventSummary;
    public Action<cPlayer, bool>? SetPlayerActive;
    public UpdateMatchEditorPlayerColliders? UpdatePlayerCollider;
    public ShouldOverrideFoul? CheckToOverrideFoul;
    public Action<bool>? SetControlsVisible, ShowSkip;

    public bool debugStandstill, debugTriggerShootout, debugSpeedThrough, debugReplayMatch, debugNoTapPause;
    public bool debugMarkingEnabled = markingDefault, debugPressurePOBEnabled = pressureDefault;
    public bool debugNoOffsides;

    /// <summary>Clearance, hold-up and stand-off compete with the other plans.</summary>
    public bool debugAllScorers;
    public bool debugKnobbleBots, debugNoBotPass, debugNoLongballError, debugNoPassError, debugNoCrossError, debugNoShotCurl;
    public bool debugFormationsFromOppositionPositions = true;
    public bool debugReplayPause = true, debugDeadballSpeedup = true, debugUseAheadTime = true;
    public bool debugTestRotation = true, debugShowPlayerNames = true, debugSpotHome = true;
    public int debugSpotType = 2;
    public int[] debugForceFouls = new int[2];
    public int debugForceInjuries;
    public float debugGameSpeed = 1f;
    public bool debugBallMover, showDebugMarkings;
    public v3d ballMoverPos;
}
