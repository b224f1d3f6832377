namespace ME;

/// <summary>One possible decision of a set: whether it was weighed, its score, and the plan or run that carries it out.</summary>
public class cDecisionResult
{
    public eDecisionSet decisionSet = eDecisionSet.UNDEFINED;
    public eDecisionState state;
    public int type = cDecisionConstants.CONST_UNKNOWN_DECISION_INDEX;

    /// <summary>Why it was rejected, while a tool asks for explanations.</summary>
    public string reason = "";

    public readonly cDecisionScoreData scoreData = new();
    public cPlan? plan;
    public cDecisionData? decisionData;
    public cDecisionPositions positionData = new();
    public cPlayerDecisions? parent;

    /// <summary>Seconds for which the decision is held, and for which the next run of its kind must wait after it.</summary>
    public float duration;
    public float cooldown = 2f;

    public eDecisionState State => state;
    public bool HasOptions => plan != null;

    public string Name
    {
        get
        {
            switch (decisionSet)
            {
                case eDecisionSet.ON_BALL: return cDecisionNames.GetOnBallDecisionName((eOnBallDecisions)type);
                case eDecisionSet.ATTACKING: return cDecisionNames.GetAttackingDecisionName((eAttackingDecisions)type);
                case eDecisionSet.DEFENDING: return cDecisionNames.GetDefendingDecisionName((eDefensiveDecisions)type);
                default:
                    Log.Error("No decision set specified, no name exists!");
                    return type.ToString();
            }
        }
    }

    public void SetAsConsidered() => ChangeState(eDecisionState.CONSIDERED);
    public void SetAsCompleted() => ChangeState(eDecisionState.COMPLETED);

    public void Reject(string reason = "")
    {
        if (cDecisionData.Explains)
            this.reason = reason;
        ChangeState(eDecisionState.REJECTED);
    }

    public void Reset()
    {
        state = eDecisionState.IGNORED;
        reason = "";
        plan = null;
        decisionData = null;
        scoreData.Reset();
    }

    private void ChangeState(eDecisionState next)
    {
        parent?.CountStateChange(state, next);
        state = next;
    }
}
