namespace ME;

public partial class cPlayerDecisionPersistentData
{
    /// <summary>What <see cref="GetDecisionAtTime"/> answers, found by looking at one lock after the other.</summary>
    public DecisionLock? GetDecisionAtTimeOld(float time) =>
        decisionLocks.FindLast(held => held.StartTime <= time) is { } found && Covers(found, time) ? found : null;
}
