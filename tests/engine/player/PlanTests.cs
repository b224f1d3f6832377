namespace Engine.Tests;

public class PlanTests
{
    private static readonly cRange Speeds = new(10, 20);

    private static cActionPass Pass() => new(null, v3d.zero, Speeds, Foot.RIGHT, true, false, false);

    [Fact]
    public void TheLastStepTowardsATeamMateIsThePassOrTheLongBall()
    {
        var longBall = new cActionLongball(v3d.zero, 0);
        var plan = new cPlan(subPlan.PASS) { actions = { Pass(), longBall, new cActionDribble(v3d.zero), new cActionShoot() } };

        Assert.Same(longBall, plan.findLastPlayerTargettingAction());
        Assert.Null(new cPlan(subPlan.SHOOT) { actions = { new cActionShoot() } }.findLastPlayerTargettingAction());
    }

    [Fact]
    public void OnlyATurnNamesTheReceiver() => Assert.Null(new cPlan(subPlan.PASS) { actions = { Pass() } }.getReciever());

    [Fact]
    public void StepsWithoutAKickPositionLeaveTheKickerWhereHeIs()
    {
        Assert.Equal(v3d.NULL, new cActionLongball(v3d.zero, 0).playerKickPos.vx);
        Assert.Equal(v3d.NULL, new cActionSpaceball().playerKickPos.vx);
        Assert.Equal(v3d.NULL, new cActionShoot().playerKickPos.vx);
    }

    [Fact]
    public void ALowerOfferLeavesTheRunningBestAlone()
    {
        var best = new cPlayer.cPlanData { scoreVariance = 600 };
        best.Offer(700, cPlayer.cPlanData.eHighestScorer.SHOOT);
        best.Offer(699, cPlayer.cPlanData.eHighestScorer.DRIBBLE);

        Assert.Equal(cPlayer.cPlanData.eHighestScorer.SHOOT, best.highestScorer);
        Assert.Equal(100, best.MinimumValidScore);
    }
}
