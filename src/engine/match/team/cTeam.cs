namespace ME;

/// <summary>One side of the simulated match: its players, shape, instructions and the rule slots that resolve its play.</summary>
public partial class cTeam
{
    public enum freeKickTypes { INDIRECT = 0, DIRECT = 1, WIDE = 2, LONG = 3 }
    public enum eFreeKickType { DEFENSIVE = 0, OFFENSIVE = 1 }
    public enum eGoalKickType { SHORT = 0, MID = 1, LONG = 2 }
    public enum eKeeperKickType { SHORT = 0, MID = 1, LONG = 2 }
    public enum keeperKickSubStates { SETUP = 0, RUN_UP = 1, RELEASE = 2, KICK = 3 }

    public enum eThrowInAction
    {
        Start = 0, StepBack = 1, RunUp = 2, FakeThrow = 3, FindSpace = 4,
        Throw = 5, RunDone = 6, Pause = 7, Finished = 8, InputHold = 9,
    }

    public delegate bool GetBool();

    public const float spaceBallTimestep = 1f / 30f;
    public const float ALONG_GROUND_MIN_DISTANCE = 12;
    public const float ALONG_GROUND_MAX_DISTANCE = 17;
    public const byte SPACE_BALL_CLOSE_TARGET_ID = 0;
    public const byte SPACE_BALL_MID_TARGET_ID = 1;
    public const byte SPACE_BALL_FAR_TARGET_ID = 2;
    public const byte SPACE_BALL_EXTRA_FAR_TARGET_ID = 3;

    // Rule slots: filled by ModularMatchLoader before a match, emptied after it.
    public static Action<cTeam>? ProcessPlayerInControl;
    public static Action<cTeam>? KickOff;
    public static Action<cTeam>? Corner;
    public static Action<cTeam>? GoalKick;
    public static Action<cTeam>? KeeperKick;
    public static Action<cTeam>? Penalty;
    public static Action<cTeam>? ThrowIn;
    public static ModularMatchDelegates.PerformTeamAction? FreeKickDelegate;

    /// <summary>Filled by the host game: whether the slide-tackle button has a pending press.</summary>
    public static GetBool? CanPerformSlideTackle;

    public static List<int> OppSubs = [];

    public Team m_Pointer = null!;
    public Team Pointer => m_Pointer;

    public cSoccerEngine soccerEngine = null!;
    public PlayerMovementModel m_PlayerMovementModel = null!;
    public TeamID homeAway;
    public int index;
    public int goalDirection = 1;
    public int dirIndex;
    public FixtureInformation.TeamData teamInfo = null!;
    public cSquad squad = null!;
    public cTeam otherTeam = null!;
    public cTeam OtherTeam => otherTeam;
    public bool isBot;

    public int numStarting = 11;
    public int numSubs = 5;
    public int totalPlayers = 16;

    /// <summary>The whole squad by player number; these objects live as long as the match.</summary>
    public PlayerDictionary playerCache = new();

    /// <summary>Who takes part in the current state, by player number.</summary>
    public PlayerDictionary players = new();

    /// <summary>The same players by team position.</summary>
    public PlayerDictionary teamPos = new();

    [NotCarried] public cPlayer[] quickTeamPos = new cPlayer[11];
    public int quickTeamLength = 11;
    public bool teamSetupChanged = true;

    public cTeamposInfo[] teamPosInfo = NewTeamposInfo();
    public int formationID;
    public v2d[]? formation;
    public v2d[]? formationMetres;
    public cTactics.Instructions inst = null!;
    public cTactics? currentStateTactics;
    public cFormation.FormationReport formationReport = new();
    public cFormation.FormationCounts formationCounts = new();

    public float playedSafeCount;
    public float holdUpCount;
    public int slideDribbleCount;
    public float offsideError = 4;
    public float debugSubTime;
    public int charge = -1;
    public int keeperCharging;
    public List<cChargeRule> chargeRules = [];

    public float offsideTrapLine = -HalfLength;
    public float lastFreshnessUpdate;
    public float prevFormationToX, prevFormationFromX;
    public float formationToX, formationFromX;
    public float formationBallX, prevFormationBallX;
    public float patience = 1, structure = 1, energy = 1;

    public bool playerIsMakingRun;
    public cPlayer? runMaker;
    public float runEndTime;
    public float lastOffsideLine = HalfLength;

    public cPlayer? previousTeammate;
    [WhenShown] public bool PlayersCanOnlyDribble = true;
    public bool ForcePlayerToAttack;
    [WhenShown] public bool IsSprintingViaInput;

    [WhenShown] public int count = -1;
    [WhenShown] public List<bool>? RunOnce;
    [WhenShown] public List<double> randomIntervals = [];
    [WhenShown] public float lastSubCheckTime = -1;
    [WhenShown] public List<int> subbedOff = [];
    [WhenShown] public bool hasPerformedLineupChange;

    public float oppStartingOffsideLine, offsideLineX;

    public float[] longBallDist = [0, -1, 15, -1, 20, 0, 25, 1, 30, 1.5f, 40, 1, 45, -1];
    public float[] longBallForward = [-50, -10, -10, -2, 0, 0, 10, 0, 30, 1, 50, 1, 55, -1];
    public float[] longBallAbsPos = [-53, 1, -25, 1, -20, 0, 53, 0];
    public float[] longBallSideBothFlanks = [0, 1, 15, 1, 20, 0, 35, 0, 40, 1, 100, 1];
    public float[] longBallSideMiddle = [0, 0, 15, 0, 20, 1, 35, 1, 40, 0, 100, 0];
    public float[] longBallSideRightFlank = [0, 0, 60, 1, 80, 1, 100, 1];
    public float[] longBallSideLeftFlank = [0, 1, 20, 1, 80, 0, 100, 0];

    [NotCarried] public List<cSpaceBallResult> spaceBallPlayers = [];
    public v3d spaceBallGoalPos = new(HalfLength, 0, 0);
    [NotCarried] public v3d[] currentSpaceBallTargets = [v3d.zero, v3d.zero, v3d.zero, v3d.zero, new(1, 0, 0)];
    [NotCarried] public byte[] spaceBallTargetIDs = new byte[5];
    public float[] spaceBallAttackLimits = [24.5f, 36.5f, 13.15f];
    public cPlayer.cInterceptPointGenConfig? interceptConfig;
    [NotCarried] public cInterceptPointGenResult? res;

    public SetPieceValueStore kickoffValueStore = new();
    public SetPieceValueStore cornerSetPeiceValues = new();
    public SetPieceValueStore freeKickSetPieceValues = new();
    public SetPieceValueStore goalKickValueStore = new();
    public SetPieceValueStore keeperKickValueStore = new();
    public SetPieceValueStore penVals = new();
    public SetPieceValueStore throwInSetPieceValues = new();

    internal SetPieceValueStore[] SetPieceValueStores => field ??=
    [
        kickoffValueStore, cornerSetPeiceValues, freeKickSetPieceValues, goalKickValueStore, keeperKickValueStore, penVals,
        throwInSetPieceValues,
    ];

    public List<v3d> celebrationPoints =
    [
        new(42.5f, 29.5f, 0), new(42.5f, -29.5f, 0),
        new(20, 29.5f, 0), new(20, -29.5f, 0),
        new(42.5f, 17, 0), new(42.5f, -17, 0),
    ];
    public float CELEBRATE_END_TIME = 3;
    public float CELEBRATE_START_DELAY_TIME = 0.2f;

    public float frontLineDistance = 2;
    public cPlayer? pressuringPlayer;
    public int closestMarkerSearches;

    public cPlayer? targettedPassReciever;
    public v3d targettedPassPos = v3d.vNull;
    public bool hasTargettedPass;

    /// <summary>How strongly the shape follows the ball, by distance.</summary>
    public float[] pullDist = [0, 1, 10, 0.75f, 18, 0.5f, 35, 0.7f, 40, 1, 100, 1];
    public bool isInPossession;

    private static cTeamposInfo[] NewTeamposInfo()
    {
        var infos = new cTeamposInfo[11];
        for (int i = 0; i < infos.Length; i++)
            infos[i] = new cTeamposInfo();
        return infos;
    }
}
