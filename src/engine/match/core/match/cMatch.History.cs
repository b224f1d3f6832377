namespace ME;

public partial class cMatch
{
    /// <summary>Closes the state that was generated and puts it at the end of the history.</summary>
    public cState saveState()
    {
        stateCount++;
        latestSimulatedStateTime = nextStateTime;
        cState state = CaptureState();
        if (IsBallActive())
            state.clockTime += time - prevStateTime;
        state.timelineID = timelineID;
        state.LastDribblingPlayer = LastDribblingPlayer;
        state.carried = carriedMemory.Keep();
        if (engineStateVal == engineStates.OUT_OF_PLAY && prevEngineState != engineStates.OUT_OF_PLAY)
            MEEventHelpers.AddDeadballMEEvent(time);
        AttachRecordedEvents(state.engineStateInfo);
        eventsTold.RemoveAll(told => told.StartTime < nextStateTime);
        state.eventsAhead = [.. eventsTold];
        eventsTold.Clear();
        soundsBooked.RemoveAll(booked => booked.Time < nextStateTime);
        state.soundsAhead = [.. soundsBooked];
        soundsBooked.Clear();

        stateHistory.Add(state);
        currentState = state;
        return state;
    }

    private cState CaptureState()
    {
        var state = new cState
        {
            stateCount = stateCount,
            time = time,
            clockTime = clockTime,
            currentPeriod = currentPeriod,
            nextStateTime = nextStateTime,
            nextEngineStateVal = nextEngineStateVal,
            engineStateVal = engineStateVal,
            teamInPlay = teamVal,
            nextTeamVal = nextTeamInPlay,
            seed = soccerEngine.rand.seed,
            noiseSeed = DeterministicRandoms.Noise.seed,
            playerOnBall = playerOnBall,
            nextPlayerOnBall = nextPlayerOnBall,
            playerWithBall = playerWithBall,
            engineStateInfo = engineStateInfoSerialize(engineStateInfo) ?? new ESI(),
            nextEngineStateInfo = engineStateInfoSerialize(nextEngineStateInfo),
            action = action,
            prevPlayerOnBall = prevPlayerOnBall,
            prevStatePlayerOnBall = prevStatePlayerOnBall,
            prevTeamInPlay = prevTeamInPlay,
            prevAction = prevAction,
            prevStateTime = prevStateTime,
            prevEngineState = prevEngineState,
            prevEngineStateInfo = engineStateInfoSerialize(prevEngineStateInfo),
            planPrev = planPrev,
            planNext = plan,
            planIndex = planIndex,
            lastHoldPos = lastHoldPos,
            referee = referee.saveState(),
            linesman1 = linesmen[0].saveState(),
            linesman2 = linesmen[1].saveState(),
            physio = physio.saveState(),
            medics = medics.saveState(),
            halfStart = halfStart,
            prevBallPos = prevBallPos,
            attackersID = attackersID,
            fiftyFiftyState = fiftyFiftyState,
            contestedState = contestedState,
            type = stateType,
            interceptDebugData = interceptDebugData,
            gatheredData = currentGatheredData,
            flightsAhead = ball.FlightsFrom(nextStateTime),
            afterGoalmouthDeadball = afterGoalmouthDeadball,
            afterDirectFreekick = afterDirectFreekick,
            lastShotTime = lastShotTime,
            LastInputTackleTime = cPlayer.LastInputTackleTime,
            freeKickSidekick = freeKickSidekick,
            Last5050 = Last5050,
            TimeBefore5050 = TimeBefore5050,
            prevActionTemp = prevActionTemp,
            prevEngineStateTemp = prevEngineStateTemp,
            engineStateInfoTemp = engineStateInfoTemp,
            scoop = ScoopFlag,
            clearance = ClearanceFlag,
            aerial = ArialChallengeFlag
                ? new AerialChallenge(ArialChallenger1, Challenger1Team, ArialChallenger2, Challenger2Team,
                    ArialChallengePosition)
                : null,
        };
        foreach (cTeam team in teams)
            state.teams[team.homeAway] = team.saveState(null);
        shootoutGoals.CopyTo(state.shootoutGoals, 0);
        goalsSoFar.CopyTo(state.goalsSoFar, 0);
        return state;
    }

    /// <summary>A state writes into its information; the state before must keep it as it was, for a rollback.</summary>
    private static ESI OwnCopy(ESI? info)
    {
        var copy = new ESI();
        if (info == null)
            return copy;
        foreach ((string key, object? value) in info)
            copy.Set(key, value switch
            {
                Array list => list.Clone(),
                List<int> numbers => new List<int>(numbers),
                List<cTimeAndShot> kicks => kicks.ConvertAll(kick => new cTimeAndShot(kick.time, kick.goal, kick.teamID)),
                _ => value,
            });
        return copy;
    }

    private static ESI? engineStateInfoSerialize(ESI? info) =>
        info == null || info.ContainsKey("type") ? info : new ESI();

    /// <summary>Loaded as it is stored: a state and the match that goes on from it share their information.</summary>
    private static ESI? engineStateInfoDeserialize(ESI? info) => info;

    private void AttachRecordedEvents(ESI info)
    {
        foreach ((string key, object? value) in seController.meEventConverter.GetDataWaiting())
            if (value != null)
                info.Set(key, value);
        if (seController.RunEventManager is not { } runs || !runs.HasRunEvents())
            return;
        foreach ((string key, object? value) in runs.ConvertToESIFormat())
            info.Set(key, value);
    }

    public void loadState(cState state, bool isGenerating)
    {
        currentState = state;
        stateCount = state.stateCount;
        time = state.time;
        clockTime = state.clockTime;
        currentPeriod = state.currentPeriod;
        foreach (cSquad squad in squads)
            squad.update(time);

        nextStateTime = state.nextStateTime;
        nextEngineStateVal = state.nextEngineStateVal;
        engineStateVal = state.engineStateVal;
        teamVal = state.teamInPlay;
        nextTeamInPlay = state.nextTeamVal;
        foreach (cTeam team in teams)
            team.loadState(state.teams[team.homeAway]);
        RestoreSeeds(state);
        referee.loadState(state.referee);
        linesmen[0].loadState(state.linesman1);
        linesmen[1].loadState(state.linesman2);
        physio.loadState(state.physio);
        medics.loadState(state.medics);

        playerOnBall = state.playerOnBall;
        nextPlayerOnBall = state.nextPlayerOnBall;
        playerWithBall = state.playerWithBall;
        engineStateInfo = engineStateInfoDeserialize(state.engineStateInfo)!;
        nextEngineStateInfo = engineStateInfoDeserialize(state.nextEngineStateInfo);
        action = state.action;
        prevPlayerOnBall = state.prevPlayerOnBall;
        prevStatePlayerOnBall = state.prevStatePlayerOnBall;
        prevTeamInPlay = state.prevTeamInPlay;
        prevAction = state.prevAction;
        prevStateTime = state.prevStateTime;
        prevEngineState = state.prevEngineState;
        prevEngineStateInfo = engineStateInfoDeserialize(state.prevEngineStateInfo);

        halfStart = state.halfStart;
        prevBallPos = state.prevBallPos;
        state.shootoutGoals.CopyTo(shootoutGoals, 0);
        state.goalsSoFar.CopyTo(goalsSoFar, 0);
        planPrev = state.planPrev;
        plan = state.planNext;
        planIndex = state.planIndex;
        lastHoldPos = state.lastHoldPos;
        Match.SimTime = time;
        attackersID = state.attackersID;
        fiftyFiftyState = state.fiftyFiftyState;
        contestedState = state.contestedState;
        stateType = state.type;
        interceptDebugData = state.interceptDebugData ?? new StateInterceptDebugData();
        LastDribblingPlayer = state.LastDribblingPlayer;
        afterGoalmouthDeadball = state.afterGoalmouthDeadball;
        afterDirectFreekick = state.afterDirectFreekick;
        lastShotTime = state.lastShotTime;
        freeKickSidekick = state.freeKickSidekick;
        Last5050 = state.Last5050;
        TimeBefore5050 = state.TimeBefore5050;
        prevActionTemp = state.prevActionTemp;
        prevEngineStateTemp = state.prevEngineStateTemp;
        engineStateInfoTemp = state.engineStateInfoTemp;

        if (VisualEngine.VisualEngineManager.instance != null)
        {
            VisualEngine.VisualEngineManager.SetPlayerOninCurrentState(
                seController.GetCurrentPlayerOnBall()?.m_Pointer, seController.GetNextPlayerOnBall()?.m_Pointer);
        }
        if (!isGenerating)
            ReleaseDefenderIfNotNeeded(state);
    }

    private void ReleaseDefenderIfNotNeeded(cState state)
    {
        bool ballWon = state.nextTeamVal == managedTeam && state.teamInPlay != managedTeam;
        if (!ballWon && state.nextEngineStateVal != engineStates.OUT_OF_PLAY && !isKeeper(state.teamInPlay, state.playerOnBall))
            return;
        cPlayer.currentQevDefensive?.OnMETakeBackOver(false);
        OnSwitchTeamInPlay?.Invoke();
    }

    public bool isKeeper(TeamID side, int playerNumber) =>
        side is TeamID.HOME or TeamID.AWAY && teams[side].GetPlayerWithNumber(playerNumber) is { teamPos: 1 };

    private void RestoreSeeds(cState state)
    {
        setSeed(state.seed);
        DeterministicRandoms.Noise.seed = state.noiseSeed;
    }

    public void setSeed(int seed) => soccerEngine.rand.seed = seed;

    /// <summary>Steps from the newest state into the one that follows it.</summary>
    public void prepareNextState()
    {
        cState done = currentState!;
        RestoreSeeds(done);
        m_botAI.OnStateLoaded(done);
        float duration = done.nextStateTime - done.time;
        ball.startPosition = ball.getPosition(duration);
        playerCollision.prepareNextState();
        foreach (cTeam team in teams)
        {
            squads[team.homeAway].update(done.nextStateTime);
            team.prepareNextState(duration);
        }

        TeamID teamBefore = prevTeamInPlay;
        time = done.nextStateTime;
        currentPeriod = done.currentPeriod;
        clockTime = done.clockTime;
        teamVal = done.nextTeamVal;
        engineStateVal = done.nextEngineStateVal;
        playerOnBall = done.nextPlayerOnBall;
        engineStateInfo = OwnCopy(done.nextEngineStateInfo);

        nextTeamInPlay = TeamID.UNDEFINED;
        nextPlayerOnBall = 0;
        nextEngineStateVal = 0;
        nextEngineStateInfo = null;
        nextStateTime = 0f;
        action = 0;
        fiftyFiftyState = contestedState = teamIntentsCalculated = false;
        attackers = defenders = null;
        stateType = cAction.Type.NONE;
        interceptDebugData = new StateInterceptDebugData();
        ScoopFlag = ClearanceFlag = ArialChallengeFlag = false;
        ArialChallenger1 = ArialChallenger2 = -1;
        Challenger1Team = Challenger2Team = TeamID.UNDEFINED;

        prevTeamInPlay = done.teamInPlay;
        prevAction = done.action;
        prevStateTime = done.time;
        prevEngineState = done.engineStateVal;
        prevEngineStateInfo = done.engineStateInfo;
        prevStatePlayerOnBall = done.playerOnBall;

        // While one man keeps the ball, the previous player stays the one who had it before him.
        bool keepsBall = teamBefore == done.teamInPlay && done.nextTeamVal == done.teamInPlay
            && done.nextPlayerOnBall == done.playerOnBall
            && engineStateVal is engineStates.PLAYER_IN_CONTROL or engineStates.GOAL;
        if (!keepsBall)
            prevPlayerOnBall = done.playerOnBall;
    }

    /// <summary>Drops the oldest state after the first, which stays for the whole match.</summary>
    public void freeOneState() => stateHistory.RemoveAt(1);

    /// <summary>Forgets what begins at a time or later, except what has been shown already.</summary>
    public void chopHistory(float time)
    {
        int kept = stateHistory.Count;
        while (kept > 1 && stateHistory[kept - 1].time >= time && !stateHistory[kept - 1].liveUpdated)
            carriedMemory.Forget(stateHistory[--kept]);
        stateHistory.RemoveRange(kept, stateHistory.Count - kept);
    }

    private int IndexInHistory(float time)
    {
        for (int i = stateHistory.Count - 1; i >= 0; i--)
            if (stateHistory[i].time <= time && time < stateHistory[i].nextStateTime)
                return i;
        return -1;
    }

    public cState? FindStateInHistory(float time) => IndexInHistory(time) is var index and >= 0 ? stateHistory[index] : null;

    /// <summary>The state just before the one that contains the time.</summary>
    public cState? GetStateFromHistory(float time) => IndexInHistory(time) is var index and > 0 ? stateHistory[index - 1] : null;

    public cState? GetPreviousStateFromHistory(float time) => GetStateFromHistory(time);

    public int findStateIndexInHistory(float time) => Math.Max(0, stateHistory.FindIndex(state => state.time == time));

    /// <summary>What a side's part of a state holds of the player with a number, or none.</summary>
    public static cPlayerState? GetPlayerFromStateByIndex(List<cPlayerState>? players, int playerNumber)
    {
        if (players is not { Count: > 0 })
        {
            Log.Error("Tried to get playerState from null list");
            return null;
        }
        foreach (cPlayerState saved in players)
            if (saved.playerNum == playerNumber)
                return saved;
        return null;
    }

    public bool stateLoaded(cState state) =>
        currentState != null && currentState.time == state.time && currentState.nextStateTime == state.nextStateTime;

    public bool stateLoadedForTime(float time) =>
        currentState != null && currentState.time <= time && time < currentState.nextStateTime;
}
