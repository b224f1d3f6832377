namespace ME;

/// <summary>What developers may ask of the man on the ball.</summary>
public partial class cPlayer
{
    private const int TestCorners = 0, TestThrowIns = 2, TestGoalKicks = 3, GiveAway = 4, KeeperKicks = 5;
    private const float FurthestJump = 1;

    /// <summary>Reports a jump from one piece of the run to the next.</summary>
    public void debugTestRunContinuity()
    {
        foreach ((cRunSection before, cRunSection section) in newRun.sections.Zip(newRun.sections.Skip(1)))
        {
            float start = section.StartTime;
            if (v3d.dist(before.EvaluatePosition(start), section.EvaluatePosition(start)) > FurthestJump)
                cDebugMatch.breaky();
        }
    }

    /// <summary>
    /// Sends the ball to where it brings the restart that the controller names. No kick leads to a free kick: it needs a foul.
    /// </summary>
    public cPlan? debugSpotKicks()
    {
        if (!match.debugSpot)
            return null;
        match.debugSpot = false;
        SeController scene = SeController.instance;
        int side = soccerEngine.rand.Float() < 0.5f ? -1 : 1;
        v3d? target = scene.debugSpotType switch
        {
            // Over his own goal line it is a corner, over the other one a goal kick.
            TestCorners => new v3d(-49 * team.goalDirection, 20 * side, 0),
            TestGoalKicks => new v3d(49 * team.goalDirection, 20 * side, 0),
            TestThrowIns => new v3d(20 * side, scene.debugSpotSide ? 36 : -36, 0),
            GiveAway => team.otherTeam.getClosePlayer2(match.ball.getPosition(0), 0, null).player?.getPosition(0),
            KeeperKicks => team.otherTeam.teamPos[1].getPosition(0),
            _ => null,
        };
        if (target is not { } place)
            return null;
        cActionLongball kick = new Clearance(this, 0).KickTo(place);
        return new cPlan(subPlan.LONG_BALL) { actions = { kick }, debugSelectedAction = "Debug Spot" };
    }
}
