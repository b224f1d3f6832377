namespace ME;

public partial class cPlayer
{
    /// <summary>The speed of a pass to this player.</summary>
    public cRange? backPassType;

    /// <summary>The plan of a safe pass, or none.</summary>
    public cPlan? getBackPassScore(cDecisionResult decisionResult, cPlanData planData, cControlInfo? controlInfo,
        float interceptTime, float interval) =>
        team.PlayersCanOnlyDribble || team.ForcePlayerToAttack ? null
            : new SafePassSearch(this, decisionResult, controlInfo, interceptTime, interval).Run(planData);
}
