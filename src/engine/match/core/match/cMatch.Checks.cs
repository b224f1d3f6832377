namespace ME;

/// <summary>What developers may ask of a running match. No match calls it.</summary>
public partial class cMatch
{
    private const int stateHistoryCacheLength = 300;
    private const int firstStateAfterStart = 1;

    /// <summary>By side: throw-ins and shots against the frame that were shown, penalties scored and own goals.</summary>
    [WhenShown] public readonly int[] debugThrows = new int[2], debugPost = new int[2];
    [WhenShown] public readonly int[] debugPensOT = new int[2], debugOwnGoals = new int[2];

    /// <summary>What developers may note on the interceptions of the state being generated.</summary>
    public StateInterceptDebugData interceptDebugData = new();

    private cState[] stateHistoryCache = [];
    private int stateHistoryCacheIndex;

    public void SetController(SeController controller) => seController = controller;

    /// <summary>Counts a goal by its kind.</summary>
    public void debugGoal(TeamID side, int kind)
    {
        if (kind == (int)goalTypes.PENALTY)
            debugPensOT[(int)side]++;
        if (kind == (int)goalTypes.OWN_GOAL)
            debugOwnGoals[(int)side]++;
    }

    /// <summary>Makes a ring of states to take from, in place of a new one each time.</summary>
    public void initStateHistoryCache()
    {
        stateHistoryCache = Enumerable.Range(0, stateHistoryCacheLength).Select(_ => new cState()).ToArray();
        stateHistoryCacheIndex = 0;
    }

    public cState getDefaultState()
    {
        if (stateHistoryCache.Length == 0)
            initStateHistoryCache();
        cState state = stateHistoryCache[stateHistoryCacheIndex];
        stateHistoryCacheIndex = (stateHistoryCacheIndex + 1) % stateHistoryCacheLength;
        return state;
    }

    /// <summary>The match as it is now, as a state that belongs to no history.</summary>
    public cState debugSaveState() => CaptureState();

    /// <summary>Reports each field in which the match differs from a state.</summary>
    public void compareState(cState state)
    {
        compare(state.stateCount, stateCount);
        compare(state.time, time);
        compare(state.clockTime, clockTime);
        compare(state.currentPeriod, currentPeriod);
        compare(state.nextStateTime, nextStateTime);
        compare(state.nextEngineStateVal, nextEngineStateVal);
        compare(state.engineStateVal, engineStateVal);
        compare(state.teamInPlay, teamVal);
        compare(state.nextTeamVal, nextTeamInPlay);
        compare(state.seed, soccerEngine.rand.seed);
        compare(state.playerOnBall, playerOnBall);
        compare(state.nextPlayerOnBall, nextPlayerOnBall);
        compare(state.playerWithBall, playerWithBall);
        compare(state.action, action);
        compare(state.prevPlayerOnBall, prevPlayerOnBall);
        compare(state.prevTeamInPlay, prevTeamInPlay);
        compare(state.prevAction, prevAction);
        compare(state.prevStateTime, prevStateTime);
        compare(state.prevEngineState, prevEngineState);
        compare(state.planNext, plan);
        compare(state.planIndex, planIndex);
        compare(state.halfStart, halfStart);
        compare(state.attackersID, attackersID);
        compare(state.fiftyFiftyState, fiftyFiftyState);
        compare(state.contestedState, contestedState);
        compare(state.type, stateType);
        state.lastHoldPos.equals(lastHoldPos);
        state.prevBallPos.equals(prevBallPos);
        foreach (cTeam team in teams)
            state.teams[team.homeAway].equals(team);
    }

    internal static void compare<T>(T saved, T live)
    {
        if (!EqualityComparer<T>.Default.Equals(saved, live))
            cDebugMatch.breaky();
    }

    /// <summary>Reports a gap in the history. The first state stays when those after it have gone.</summary>
    public void testHistory()
    {
        for (int i = firstStateAfterStart + 1; i < stateHistory.Count; i++)
        {
            (cState? before, cState? state) = (stateHistory[i - 1], stateHistory[i]);
            compare(before.stateCount + 1, state.stateCount);
            compare(before.time, state.prevStateTime);
            compare(before.nextStateTime, state.time);
            if (state.time <= before.time)
                cDebugMatch.breaky();
        }
    }

    public void checkHistoryLength()
    {
        if (historyLength == 0)
            cDebugMatch.breaky();
    }

    /// <summary>One number for where a side stands.</summary>
    public float debugPlayerPos(cTeam team)
    {
        float sum = 0f;
        foreach ((_, cPlayer player) in team.players)
            sum += player.startPosition.vx + player.startPosition.vy;
        return sum;
    }

    /// <summary>Forgets what ends after a time, and goes back to what was due then.</summary>
    public void ClearFutureStates(float cutOffTime)
    {
        for (int i = stateHistory.Count - 1; i >= firstStateAfterStart; i--)
        {
            if (stateHistory[i].nextStateTime <= cutOffTime)
                continue;
            carriedMemory.Forget(stateHistory[i]);
            stateHistory.RemoveAt(i);
        }
        updater.rollback(cutOffTime);
    }
}
