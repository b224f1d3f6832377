namespace ME;

/// <summary>The running match: a chain of engine states that is generated some seconds ahead of the picture.</summary>
public partial class cMatch
{
    public static cMatch instance = null!;

    /// <summary>True while the match is being built.</summary>
    public static bool InInit;

    /// <summary>10 minus the person's division; the match bot chooses its strength by it.</summary>
    public static int CurrentQevDivision = 10;

    /// <summary>Without a window an exception inside a state ends the match. A player is better served when it goes on.</summary>
    public static bool StopsOnFault;

    public static int ScoreToWin = 5;
    public static bool ForceSetPieceYours;
    public static Action? OnSwitchTeamInPlay;
    public static Action<float>? OnChopHistory;
    [NotCarried] public static MatchRollback? LastRollback;

    public const float AHEAD_TIME = 4f, AHEAD_TIME_QUICK_PLAY = 1f;
    public const float MATCH_DURATION_OVERFLOW_TIME = 0f;
    public const int NORMAL_PLAY = 0, IN_HIGHLIGHT = 1, IN_REPLAY = 2;
    public const float CHOP_HISTORY_START = 30f;
    public const float CloseLimit = 50f;
    public const float DATA_MINIMUM_INTERVAL = 0.5f, DATA_TRIM_TIME = 60f, DATA_GATHER_IS_EMPTY = -1f;

    public enum ESIType { PREVIOUS, CURRENT, NEXT }
    public enum eGoalBuildup { OPEN_PLAY, CORNER, PENALTY }

    public Match? m_Pointer;
    public cSoccerEngine soccerEngine = null!;
    public SeController seController = null!;
    public cMatchSetup seSetup = null!;
    public FixtureInformation.FixtureData fixtureInfo = null!;
    public cCommentary commentary = null!;
    public cMatchStats matchStats = null!;

    public readonly Sides<cTeam> teams = new();
    public readonly Sides<cSquad> squads = new();
    public TeamID managedTeam;
    public readonly float[] teamAvgRatings = new float[2];
    public int homeScore, awayScore;

    public readonly List<cPerson> persons = new();
    public cBall ball = null!;
    public cReferee referee = null!;
    public readonly cLinesman[] linesmen = new cLinesman[2];
    public cPhysio physio = null!;
    public cMedic medics = null!;
    public cPlayerCollision playerCollision = null!;

    // The state being generated; saved and restored with every cState.
    public float time, clockTime;
    public int currentPeriod = 1;
    public int engineStateVal = engineStates.KICK_OFF_PREPARE;
    public TeamID teamVal;
    public int playerOnBall;
    public cPlayer? playerWithBall;
    public ESI engineStateInfo = new();
    public actions action;
    public float nextStateTime;
    public float timeTaken => nextStateTime - time;
    public int nextEngineStateVal = engineStates.KICK_OFF_DECISION;
    public TeamID nextTeamInPlay;
    public int nextPlayerOnBall;
    public ESI? nextEngineStateInfo;
    public TeamID prevTeamInPlay;
    public actions prevAction;
    public float prevStateTime;
    public int prevEngineState;
    public ESI? prevEngineStateInfo;
    public int prevPlayerOnBall, prevStatePlayerOnBall;
    public cPlan? plan, planPrev;
    public int planIndex;
    public v3d lastHoldPos, prevBallPos;
    public bool halfStart;
    public readonly int[] shootoutGoals = new int[2];
    /// <summary>
    /// Goals up to the state being generated. Rules read these: what has been shown so far depends on the frame rate.
    /// </summary>
    public readonly int[] goalsSoFar = new int[2];
    public TeamID attackersID = TeamID.UNDEFINED;
    public bool fiftyFiftyState, contestedState;
    public cAction.Type stateType;
    public cPlayer? LastDribblingPlayer;

    // Scratch of the state being generated.
    [NotCarried] public bool HasKickedBallThisState, currentlyPlayerWithBall, teamIntentsCalculated;
    [NotCarried] public cTeam? attackers, defenders;
    [NotCarried] public eFormationSetPiece currentSetPiece;
    public actions prevActionTemp;
    public int prevEngineStateTemp;
    public ESI? engineStateInfoTemp;
    public MatchInput.Type lastInputType;

    // History and loop.
    [NotCarried] public readonly List<cState> stateHistory = new();
    /// <summary>Since the last state was saved.</summary>
    internal readonly List<MEEvent> eventsTold = new();
    private readonly List<VisualEngine.AudioEvent> soundsBooked = new();
    [NotCarried] private readonly CarriedMemory carriedMemory;
    public int stateCount;
    public cState? currentState;
    public int liveStateIndex;
    public float liveMatchTime;
    [NotCarried] public float latestSimulatedStateTime;
    [WhenShown] public float lastStateTime = -1f;
    public readonly cUpdater updater = new();
    public float aheadTime = AHEAD_TIME;
    public int aheadStateCount = 2;
    public bool quitGen;
    public cMinorityReport minorityReport = new();
    public MatchEvent currentEvent = MatchEvent.FREE_PLAY_TV, nextEvent = MatchEvent.FREE_PLAY_TV;
    [WhenShown] public MatchEvent lastEvent;
    public int highlightState = IN_HIGHLIGHT;
    public float speedUpFactor = 1f;
    public bool OptimiseDribble = true;
    public int finished;

    // Rollback.
    [NotCarried] public ulong timelineID = 1, newestTimelineID = 1;
    [WhenShown] public readonly MatchInputs Inputs = new();
    [NotCarried] public readonly MatchRollbacks Rollbacks;
    [NotCarried] public bool rollback, VisualRollbackNeeded;
    [NotCarried] public float VisualRollbackTime;

    // Periods.
    public readonly float[][] periods = new float[5][];
    public int initialPeriod = 1;
    public float periodExtension;

    // Objects that belong to the match.
    public readonly DribbleInfo DribbleInfo = new();
    public readonly TackleHistoryStore TackleHistory = new();
    public MatchBotAI m_botAI = null!;
    public TackleTimeMoniter m_tackleTimeMoniter = null!;
    public RegenerationLockManager m_regenerationLockManager = null!;
    [NotCarried] public readonly cFormationParams formationParams = new();
    public readonly cGoal[] goals = [new cGoal(-1), new cGoal(1)];

    /// <summary>When and where the ball crossed a goal line, as far as the match is generated.</summary>
    public readonly List<float> goalTimes = new();
    public readonly List<v3d> goalPositions = new();

    // Switches.
    public bool EnableTackling = true;
    public bool EnableMarking;
    public bool EnableOwnGoals;
    public bool EnableDebugVisuals;

    /// <summary>A developer wants the ball out of play; the next decision on the ball sees to it.</summary>
    [WhenShown] public bool debugSpot;

    // Free kicks, challenges and tackles that are under way.
    public int freeKickSidekick = -1;
    /// <summary>The end of the goal-mouth in which a set piece is played out: the sign of its x, or 0.</summary>
    public int afterGoalmouthDeadball;
    public bool afterDirectFreekick;
    public float Last5050 = -1f, TimeBefore5050 = -1f;
    public readonly List<float> FiftyFiftyTimes = new();
    [NotCarried] public bool ScoopFlag = true;
    [NotCarried] public bool ArialChallengeFlag, ClearanceFlag;
    [NotCarried] public int ArialChallenger1 = -1, ArialChallenger2 = -1;
    [NotCarried] public TeamID Challenger1Team = TeamID.UNDEFINED, Challenger2Team = TeamID.UNDEFINED;
    [NotCarried] public v3d ArialChallengePosition;
    public float lastShotTime;

    /// <summary>Told of every kick of a shoot-out when it is shown: side, scored, player.</summary>
    public Action<TeamID, bool, int>? OnShootoutKick;

    [NotCarried] public TeamID kickoffTeam;
    public bool halfTimeRun, forceSub, commentaryEnabled;
    public string debugSelectedAction = "";

    /// <summary>The side that gets the next throw-in, goal kick or corner, whoever put the ball out.</summary>
    public TeamID debugSpotHomeAway = TeamID.UNDEFINED;

    public cMatch()
    {
        carriedMemory = new CarriedMemory(this);
        m_Pointer = new Match();
        Rollbacks = new MatchRollbacks(this);
        MatchData.AheadTime = aheadTime;
    }

    public Match? Pointer => m_Pointer;
    public ulong NewestTimelineID => newestTimelineID;
    public float TimeOnClock => clockTime;
    public int engineState { get => engineStateVal; set => engineStateVal = value; }
    public int nextEngineState { get => nextEngineStateVal; set => nextEngineStateVal = value; }
    public TeamID teamInPlay { get => teamVal; set => teamVal = value; }
    public TeamID oppositionTeam => cSoccerEngine.otherTeam(managedTeam);
    public cTeam UserTeam => teams[managedTeam];
    public cTeam OpponentTeam => teams[oppositionTeam];
    public cTeam HomeTeam => teams[TeamID.HOME];
    public cTeam AwayTeam => teams[TeamID.AWAY];
    public int LiveStateIndex => liveStateIndex;
    public int historyLength => stateHistory.Count;
    /// <summary>From the press itself, which outlives the rollback that it asks for.</summary>
    public bool IsInAcrobatPass => Inputs.HasAcrobatPass(time);
    public bool IsInShootout => engineStateVal is >= engineStates.SHOOTOUT_PREPARE and < engineStates.SHOOTOUT_END;

    public void NullifyPointer() => m_Pointer = null;

    public int GetFutureLiveStateIndex(int ahead) => Math.Min(liveStateIndex + ahead, stateHistory.Count - 1);

    public void initEngineStats() => homeScore = awayScore = 0;
}
