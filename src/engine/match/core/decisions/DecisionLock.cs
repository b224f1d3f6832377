namespace ME;

/// <summary>A decision off the ball that a player holds for its duration.</summary>
public class DecisionLock : SearchableStartTime
{
    public float StartTime { get; set; }
    public readonly float LockEndTime;
    public readonly float CooldownEndTime;
    public readonly eDecisionSet DecisionSet;
    public readonly int DecisionType;
    public readonly cDecisionResult DecisionResult;

    public DecisionLock(float time, cDecisionResult result)
    {
        StartTime = time;
        LockEndTime = time + result.duration;
        CooldownEndTime = LockEndTime + result.cooldown;
        DecisionSet = result.decisionSet;
        DecisionType = result.type;
        DecisionResult = result;
    }

    public override string ToString() => $"S:{StartTime:F2}, LE:{LockEndTime:F2}, CE:{CooldownEndTime:F2}, Set:{DecisionSet} Type:{DecisionType}";
}
