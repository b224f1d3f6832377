namespace ME;

public class cPlayerOnBallDecisions() : cPlayerDecisions(eDecisionSet.ON_BALL, TOTAL_ON_BALL_DECISIONS)
{
    /// <summary>
    /// The weights of the plans as they were for this decision, in the order of <see cref="cMatchSetup.PlanWeights"/>.
    /// </summary>
    [NotCarried] public readonly float[] weights = new float[cMatchSetup.PlanWeights.Length];
}
