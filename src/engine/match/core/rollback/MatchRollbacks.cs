namespace ME;

/// <summary>The match's book of rollback requests, and of the moments at which restarts may still be taken by hand.</summary>
public class MatchRollbacks(cMatch match)
{
    public readonly List<MatchRollback> rollbacks = new();
    public readonly List<MatchFuture> futures = new();
    private readonly FixedRollback?[] fixedRollbacks = new FixedRollback?[(int)FixedRollbackType.Unknown + 1];

    public MatchRollback? AddRollback(float time, MatchRollback.Reason reason, TeamID team)
    {
        // A side's input can wait until the save is made. A change of the steering, which names no side, would be lost.
        if (match.nextEngineStateVal == engineStates.KEEPER_MAKING_SAVE && team != TeamID.UNDEFINED)
            return null;
        if (rollbacks.Count > 0 && rollbacks[^1].time >= time)
        {
            MatchRollback last = rollbacks[^1];
            // A dribble may not undo another decision that is still to be played.
            if (reason == MatchRollback.Reason.DRIBBLE_INPUT && last.reason != MatchRollback.Reason.DRIBBLE_INPUT
                && !last.rolledBack)
                return null;
            last.SetRolledBack();
        }
        var request = new MatchRollback(time, reason, team);
        rollbacks.Add(request);
        return request;
    }

    public MatchRollback? GetRollback(float time)
    {
        for (int i = rollbacks.Count - 1; i >= 0; i--)
            if (!rollbacks[i].rolledBack)
                return rollbacks[i];
        return null;
    }

    public MatchRollback? GetNextRollback()
    {
        foreach (MatchRollback request in rollbacks)
            if (!request.rolledBack)
                return request;
        return null;
    }

    public void AddFuture(MatchRollback rollback)
    {
        if (rollback.reason == MatchRollback.Reason.PREVENT_TACKLE)
            futures.Add(new MatchFuture(rollback.time, MatchFuture.Outcome.NO_DRIBBLE));
    }

    public MatchFuture? GetFuture(float time, MatchFuture.Outcome outcome)
    {
        for (int i = futures.Count - 1; i >= 0; i--)
            if (!futures[i].performed && futures[i].outcome == outcome && futures[i].time <= time)
                return futures[i];
        return null;
    }

    public int FutureCount => futures.Count(future => !future.performed);

    public void AddFixedRollback(float time, FixedRollbackType type)
    {
        if (fixedRollbacks[(int)type] is { } known)
            known.rollbackTime = time;
        else
            fixedRollbacks[(int)type] = new FixedRollback(type, time);
    }

    public void AddMaxInputTimeToFixedRollback(FixedRollbackType type, float time) =>
        fixedRollbacks[(int)type]?.SetMaxInputTime(time);

    public void UpdateFixedRollbackTime(float time, FixedRollbackType type) =>
        fixedRollbacks[(int)type]?.UpdateTimeForFixedRollback(time);

    public float GetFixedInputTime(FixedRollbackType type) => fixedRollbacks[(int)type]?.rollbackTime ?? 0f;
    public float GetFixedInputMaxTime(FixedRollbackType type) => fixedRollbacks[(int)type]?.maxInputTime ?? 0f;
    public bool DoesFixedRollbackOfTypeExist(FixedRollbackType type) => fixedRollbacks[(int)type] != null;

    public void AddInputToFixedRollback(FixedRollbackType type)
    {
        if (fixedRollbacks[(int)type] is not { } point)
            return;
        if (point.myRollback != null)
            rollbacks.Remove(point.myRollback);
        point.hasInputToRollbackTo = true;
        AddRollback(point.rollbackTime, MatchRollback.Reason.SET_PIECE_INPUT, TeamID.UNDEFINED);
        point.myRollback = rollbacks.Count > 0 ? rollbacks[^1] : null;
    }

    public void CheckIfRollbackOverwritesFixedRollback(MatchRollback rollback)
    {
        foreach (FixedRollback? point in fixedRollbacks)
        {
            if (point is not { hasInputToRollbackTo: true } || point.rollbackTime <= rollback.time
                || point.myRollback == rollback)
                continue;
            if (point.myRollback != null)
                rollbacks.Remove(point.myRollback);
            point.myRollback = null;
            point.hasInputToRollbackTo = false;
        }
    }

    public static bool IsFixedRollbackNeeded(int currentEngineState, int nextEngineState) =>
        nextEngineState is engineStates.KICK_OFF or engineStates.CORNER or engineStates.PENALTY
        || (nextEngineState == engineStates.PLAYER_IN_CONTROL && currentEngineState is engineStates.FREE_KICK_PREPARE
            or engineStates.GOAL_KICK_PREPARE or engineStates.KEEPER_KICK_PREPARE or engineStates.THROW_IN_PREPARE);

    public static FixedRollbackType GetFixedRollback(int currentEngineState, int nextEngineState)
    {
        if (nextEngineState == engineStates.KICK_OFF)
            return FixedRollbackType.KickOff;
        if (currentEngineState == engineStates.FREE_KICK_PREPARE)
            return FixedRollbackType.FreeKick;
        if (nextEngineState == engineStates.CORNER)
            return FixedRollbackType.Corner;
        if (currentEngineState == engineStates.THROW_IN_PREPARE)
            return FixedRollbackType.ThrowIn;
        if (nextEngineState == engineStates.PENALTY)
            return FixedRollbackType.Penalty;
        if (currentEngineState == engineStates.GOAL_KICK_PREPARE)
            return FixedRollbackType.GoalKick;
        if (currentEngineState == engineStates.KEEPER_KICK_PREPARE)
            return FixedRollbackType.KeeperKick;
        return FixedRollbackType.FreeKick;
    }
}
