namespace ME;

/// <summary>
/// What kind of moment is being shown, for cameras and replays. Each restart also leaves its place in matchEventPosition.
/// </summary>
public partial class cMatch
{
    public float timeAfterGoalKick, timeAfterFreeKick, timeAfterPenaltyKick;
    public bool freeKickStarted, penaltyStarted;

    /// <summary>Referee and linesmen look past a tackle, at what comes of it.</summary>
    public (int State, ESI? Info) StateForOfficials => engineStateVal == engineStates.TACKLE
        ? (nextEngineStateVal, nextEngineStateInfo) : (engineStateVal, engineStateInfo);

    public void SetMatchEventPos(ESIType which, string key)
    {
        ESI? info = which switch
        {
            ESIType.PREVIOUS => prevEngineStateInfo,
            ESIType.CURRENT => engineStateInfo,
            _ => nextEngineStateInfo
        };
        matchEventPosition = info?.ContainsKey(key) == true && info[key] is v3d place ? place : v3d.zero;
    }

    public bool IsCorner() =>
        IsRestartAt(engineStateVal is engineStates.CORNER or engineStates.CORNER_PREPARE, ESIType.CURRENT, "pPos");

    public bool IsThrowIn() =>
        IsRestartAt(engineStateVal is engineStates.THROW_IN or engineStates.THROW_IN_PREPARE, ESIType.CURRENT, "pPos");

    public bool IsGoalkick(float dt)
    {
        if (engineStateVal != engineStates.GOAL_KICK)
            return IsRestartAt(engineStateVal == engineStates.GOAL_KICK_PREPARE, ESIType.CURRENT, "pPos");
        timeAfterGoalKick += dt;
        return true;
    }

    public bool IsFreeKick(float dt)
    {
        if (engineStateVal == engineStates.FREE_KICK_PREPARE)
            return true;
        freeKickStarted = engineStateVal == engineStates.FREE_KICK;
        if (freeKickStarted)
            timeAfterFreeKick += dt;
        return freeKickStarted;
    }

    public bool IsPenalty(float dt)
    {
        if (IsRestartAt(engineStateVal == engineStates.PENALTY_PREPARE, ESIType.NEXT, "kickPos"))
            return true;
        penaltyStarted = engineStateVal == engineStates.PENALTY || prevEngineState == engineStates.PENALTY;
        if (penaltyStarted)
            timeAfterPenaltyKick += dt;
        return penaltyStarted;
    }

    public bool IsKickOff() =>
        engineStateVal is engineStates.KICK_OFF or engineStates.KICK_OFF_PREPARE or engineStates.KICK_OFF_DECISION
        && v3d.length(ball.getPositionAbs(liveMatchTime)) < 1f;

    /// <summary>Not before the ball has been seen in the net.</summary>
    public bool IsGoal() =>
        (engineStateVal == engineStates.GOAL && liveMatchTime - time > 0.5f) || prevEngineState == engineStates.GOAL;

    public bool endOfHalf() => IsLongDurationState();

    public bool allPlayersOffPitch() => HomeTeam.allPlayersOffPitch() && AwayTeam.allPlayersOffPitch();

    /// <summary>The end of the newest goal, or -1.</summary>
    public float getReplayEndTime() =>
        stateHistory.FindLast(state => state.engineStateVal == engineStates.GOAL)?.nextStateTime ?? -1f;

    /// <summary>Some seconds before the last goal, as far as the history reaches.</summary>
    public float getReplayStartTime()
    {
        int first = Math.Max(IndexInHistory(time), 0);
        float? goalTime = null;
        for (; ; first--)
        {
            if (stateHistory[first].engineStateVal == engineStates.GOAL)
                goalTime ??= stateHistory[first].time;
            if (first == 0 || stateHistory[first - 1].nextStateTime != stateHistory[first].time)
                break;
        }
        return MathF.Max(stateHistory[first].time, (goalTime ?? 0f) - seSetup.timings.replayMaxTime);
    }

    private bool IsRestartAt(bool isRestart, ESIType which, string key)
    {
        if (isRestart)
            SetMatchEventPos(which, key);
        return isRestart;
    }
}
