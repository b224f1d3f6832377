namespace ME;

/// <summary>A decision off the ball that a player holds for its duration.</summary>
public class DecisionLock : SearchableStartTime
{
    public float StartTime { get; set; }
    public readonly float LockEndTime;
    public readonly float CooldownEndTime;
    public readonly eDecisionSet DecisionSet;
    public readonly int DecisionType;
    /// <summary>Kept here: the player's own result is overwritten when he next weighs such a run.</summary>
    public readonly cDecisionPositions Positions;

    public DecisionLock(float time, cDecisionResult result)
    {
        StartTime = time;
        LockEndTime = time + result.duration;
        CooldownEndTime = LockEndTime + result.cooldown;
        DecisionSet = result.decisionSet;
        DecisionType = result.type;
        Positions = result.positionData;
    }

    public override string ToString() =>
        $"S:{StartTime:F2}, LE:{LockEndTime:F2}, CE:{CooldownEndTime:F2}, Set:{DecisionSet} Type:{DecisionType}";
}
