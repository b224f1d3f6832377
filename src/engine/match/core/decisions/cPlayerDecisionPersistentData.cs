namespace ME;

/// <summary>The decisions off the ball that a player has locked, in the order of their start. All times are absolute.</summary>
public partial class cPlayerDecisionPersistentData
{
    public readonly List<DecisionLock> decisionLocks = [];

    /// <summary>Locks the result, unless an earlier lock still runs at that time.</summary>
    public void AddLock(float time, cDecisionResult result)
    {
        int index = IndexAt(time);
        if (index < 0)
            decisionLocks.Add(new DecisionLock(time, result));
        else if (decisionLocks[index].LockEndTime <= time)
            decisionLocks.Insert(index + 1, new DecisionLock(time, result));
    }

    public DecisionLock? GetDecisionAtTime(float time)
    {
        int index = IndexAt(time);
        return index >= 0 && Covers(decisionLocks[index], time) ? decisionLocks[index] : null;
    }

    public bool IsLocked(float time)
    {
        foreach (DecisionLock held in decisionLocks)
        {
            if (held.StartTime < time && time < held.LockEndTime)
                return true;
        }
        return false;
    }

    /// <summary>Whether an attacking run is on or too recent for another one.</summary>
    public bool IsAttackingRunLocked(float time)
    {
        foreach (DecisionLock held in decisionLocks)
        {
            if (held.DecisionSet == eDecisionSet.ATTACKING && held.DecisionType > (int)eAttackingDecisions.FOLLOW_FORMATION
                && held.StartTime < time && time < held.CooldownEndTime)
                return true;
        }
        return false;
    }

    public void CleanupLocks(float oldestLockTime)
    {
        for (int i = decisionLocks.Count - 1; i >= 0; i--)
        {
            if (decisionLocks[i].CooldownEndTime < oldestLockTime)
                decisionLocks.RemoveAt(i);
        }
    }

    public void ChopEndLocks(float time)
    {
        while (decisionLocks.Count > 0 && decisionLocks[^1].StartTime >= time)
            decisionLocks.RemoveAt(decisionLocks.Count - 1);
    }

    /// <summary>A lock without a duration holds at its very start.</summary>
    private static bool Covers(DecisionLock held, float time) =>
        time < held.LockEndTime || (time == held.StartTime && time == held.LockEndTime);

    private int IndexAt(float time)
    {
        int index = SearchHelpers.BinarySearch.FindBeforeOrAtTime(decisionLocks, decisionLocks.Count, time);
        return index >= 0 && decisionLocks[index].StartTime <= time ? index : -1;
    }
}
