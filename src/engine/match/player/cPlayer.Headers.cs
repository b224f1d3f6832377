namespace ME;

/// <summary>Heading a high ball on, in place of bringing it down.</summary>
public partial class cPlayer
{
    internal const float HeadingRange = 18;

    /// <summary>At goal from near by, else to a team-mate or up the pitch. None when he lets the ball drop.</summary>
    public cPlan? makeControlHeaderPlan(float relSpeed, float interval)
    {
        bool isAskedTo = match.Inputs.GetAnyPlayerInputAtTime(MatchInput.State.ReadyToAction, match.time, this, false) != null;
        if (!isAskedTo && (!team.isBot || soccerEngine.rand.Float() >= 0.5f))
            return null;

        v3d ball = match.ball.getPosition(interval);
        cPlan plan = v3d.distXY(ball, AttackedGoal) < HeadingRange
            ? new cPlan(subPlan.SHOOT) { actions = { new cActionShoot { height = ControlHeight.HEAD } } }
            : new cPlan(subPlan.DEFLECTION) { actions = { new HeadedOn(this, interval).Choose(relSpeed) } };
        cDecisionResult result = onBallPlayerDecisions.results[(int)eOnBallDecisions.CONTROL];
        result.SetAsConsidered();
        Complete(result, plan, 1);
        return plan;
    }
}
