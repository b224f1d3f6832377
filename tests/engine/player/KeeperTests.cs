namespace Engine.Tests;

public class KeeperTests
{
    private readonly PitchBench bench = new();
    private readonly cPlayer striker, keeper;

    public KeeperTests()
    {
        ModularMatchLoader.LoadInMatchDelegates();
        striker = bench.Stand(bench.HomePlayer(9), 25);
        keeper = bench.Stand(bench.AwayPlayer(1), 43.5f);
    }

    [Theory]
    [InlineData(25, true)]
    [InlineData(36, false)] // too soon in the corner for him
    public void AKeeperSavesWhatHeReachesAndDivesOnce(float x, bool saves)
    {
        Assert.Equal((saves, true), Dive(x));
        keeper.setIndependent(indyTypes.DIVING, bench.Match.time, bench.Match.time + 2, false);
        Assert.Equal((false, false), Dive(x));
    }

    [Theory]
    [InlineData(41, true, true)] // in his goal area
    [InlineData(35, false, true)]
    [InlineData(35, true, false)] // a team-mate sees to it
    [InlineData(25, false, false)]
    public void AComputersKeeperComesOutWhereNobodyElseDefends(float x, bool isCovered, bool comes)
    {
        bench.PutBall(x);
        if (isCovered)
            bench.Stand(bench.AwayPlayer(4), x + 2);
        Assert.Equal(comes, keeper.CanPerformKeeperCharge(0));
    }

    [Fact]
    public void AfterAChargeHePunchesAndThenCatchesAgain()
    {
        cDecisionResult choice = new();
        keeper.PerformedKeeperCharge = true;
        keeper.getKeeperActionScore(choice, true, 0);
        v3d punch = Assert.IsType<cActionPunchBall>(choice.plan!.actions[0]).velocity;
        Assert.InRange(v3d.length(punch), 14, 20);
        Assert.True(punch.vx * keeper.team.goalDirection > 0);

        keeper.getKeeperActionScore(choice, true, 0);
        Assert.Equal(subPlan.CATCH_BALL, choice.plan!.intent);
    }

    private (bool Saves, bool IsShown) Dive(float x)
    {
        v3d from = bench.Point(x), aim = bench.Point(45, 3.3f, 0.5f);
        p3d shot = striker.calcKick(aim, new cRange(27, 27), v3d.zero, from, 0.1f, 0.2f, 0.1f, false, 0);
        cBall ball = bench.Match.ball;
        ball.kick(shot);
        shot.genPoints(ball, 6, 1f / 30, false);
        cCollisionInfo crossing = p3d.collidePoints(ball.posList, ball, ball.posListLength, true, 1f / 30, 0)!;
        bool saves = keeper.checkDive(striker, crossing, new cPlayResult(), bench.Home.goalDirection, aim, out bool isShown,
            p3d.prunePoints(ball.posList, ball.posListLength, false), 1f / 30, false, true, true);
        return (saves, isShown);
    }
}
