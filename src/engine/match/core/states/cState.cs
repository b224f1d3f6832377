namespace ME;

/// <summary>One saved engine state: everything needed to go on from its end, or to come back to it.</summary>
public class cState
{
    public int stateCount;
    public float time, clockTime;
    public int currentPeriod;
    public float nextStateTime;
    public int nextEngineStateVal, engineStateVal;
    public TeamID teamInPlay, nextTeamVal;
    public int seed, noiseSeed;
    public int playerOnBall, nextPlayerOnBall;
    public cPlayer? playerWithBall;
    public ESI engineStateInfo = null!;
    public ESI? nextEngineStateInfo;
    public actions action;
    public int prevPlayerOnBall;
    /// <summary>Who had the ball in the state before, also when he still has it.</summary>
    public int prevStatePlayerOnBall;
    public TeamID prevTeamInPlay;
    public actions prevAction;
    public float prevStateTime;
    public int prevEngineState;
    public ESI? prevEngineStateInfo;
    public ESI? actionInfo;
    public cPlan? planPrev, planNext;
    public int planIndex;
    public v3d lastHoldPos;
    public Sides<cTeamState> teams = new();
    public cRefState referee = null!;
    public cLinesmanState linesman1 = null!, linesman2 = null!;
    public cPhysioState physio = null!;
    public cMedicState medics = null!;
    public bool halfStart;
    public v3d prevBallPos;
    public bool liveUpdated, uiEventsSent;
    public CreditedGoal? goal;
    public cMatchGatheredData? gatheredData;
    /// <summary>Kicks decided in this state that are struck at its end or later.</summary>
    public p3d[] flightsAhead = [];
    /// <summary>Events told in this state that happen at its end or later.</summary>
    public MEEvent[] eventsAhead = [];
    /// <summary>Likewise what is heard then.</summary>
    public VisualEngine.AudioEvent[] soundsAhead = [];
    public CarriedValues? carried;
    public int afterGoalmouthDeadball, freeKickSidekick;
    public bool afterDirectFreekick;
    public float LastInputTackleTime, lastShotTime, Last5050, TimeBefore5050;
    public actions prevActionTemp;
    public int prevEngineStateTemp;
    public ESI? engineStateInfoTemp;
    public int[] shootoutGoals = new int[2];
    /// <summary>Goals of either side up to the end of this state, shown or not.</summary>
    public readonly int[] goalsSoFar = new int[2];
    /// <summary>What happened in this state beside the ball's way; counted when the state is shown.</summary>
    public bool scoop, clearance;
    /// <summary>Came from the host in its short form.</summary>
    public bool squished;
    public AerialChallenge? aerial;
    public TeamID attackersID = TeamID.UNDEFINED;
    public bool fiftyFiftyState, contestedState;
    public cAction.Type type;
    public StateInterceptDebugData? interceptDebugData;
    public ulong timelineID;
    public cPlayer? LastDribblingPlayer;

    public float TimeOnClock => clockTime;
    public int engineState { get => engineStateVal; set => engineStateVal = value; }
    public int nextEngineState { get => nextEngineStateVal; set => nextEngineStateVal = value; }
    public TeamID nextTeamInPlay { get => nextTeamVal; set => nextTeamVal = value; }

    /// <summary>The ball that was kicked in the state before has reached a team-mate.</summary>
    public bool EndsPass =>
        prevAction == actions.PASS && !FollowsRebound && teamInPlay == prevTeamInPlay && playerOnBall != prevStatePlayerOnBall;

    /// <summary>
    /// It is known what came of a shot. A goal is told by itself, and a shoot-out is no part of the match's figures.
    /// </summary>
    public bool EndsShot => prevAction == actions.SHOOT && prevTeamInPlay is (TeamID.HOME or TeamID.AWAY)
        && engineStateVal != engineStates.GOAL && engineStateVal < engineStates.SHOOTOUT_PREPARE
        && engineStateInfo.ContainsKey("shotOnTarget");

    /// <summary>
    /// Whoever gets a ball that comes off the keeper or a post has not been passed to, nor has he cut a pass out.
    /// </summary>
    public bool FollowsRebound =>
        prevEngineState is engineStates.KEEPER_MAKING_SAVE or engineStates.HITTING_POST or engineStates.FREE_BALL;

    public bool HomeAttacksLeft => teams[TeamID.HOME].goalDirection < 1;

    /// <summary>Statistics show the home side attacking -x, whichever way it plays in this state.</summary>
    public v3d TurnedForStatistics(v3d point) => HomeAttacksLeft ? point : new v3d(-point.vx, -point.vy, point.vz);

    /// <summary>
    /// The ball is on its way, whoever gets it. The state still bears the name of the preparation, in which nobody acts.
    /// </summary>
    public bool IsTakenRestart => action != 0 && engineStateVal is engineStates.THROW_IN_PREPARE or engineStates.GOAL_KICK_PREPARE
        or engineStates.KEEPER_KICK_PREPARE or engineStates.FREE_KICK_PREPARE or engineStates.PENALTY_PREPARE;

    public bool IsKickState()
    {
        if (action is 0 or actions.INTERCEPT)
            return type is cAction.Type.PASS or cAction.Type.LONG_BALL or cAction.Type.SPACE_BALL or cAction.Type.SHOOT;
        return action is actions.PASS or actions.SHOOT or actions.LONG_BALL or actions.SPACE_BALL or actions.CROSS;
    }

    public bool IsInteractableState() => engineStateVal switch
    {
        engineStates.KICK_OFF or engineStates.CORNER or engineStates.FREE_KICK => true,
        engineStates.PLAYER_IN_CONTROL => IsKickState(),
        _ => action is actions.THROW_IN or actions.KEEPER_KICK or actions.GOAL_KICK or actions.PENALTY,
    };

    public override string ToString() =>
        $"{teamInPlay}{playerOnBall} {engineStateVal} - T:{time:F3} N:{nextStateTime:F3} A:[{(int)action} - {type}]";
}
