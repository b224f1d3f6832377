namespace Engine.Tests.Core;

/// <summary>What the engine offers to hosts and other rule sets beyond what a match of its own asks for.</summary>
public class FacilityTests
{
    private readonly PitchBench bench = new();

    private cPlayer Striker => bench.HomePlayer(9);

    [Fact]
    public void A_free_run_brakes_to_the_same_point_half_a_second_later()
    {
        var run = new cRun(v3d.zero, v3d.zero, 4, v3d.zero);
        run.addSection(2, v3d.zero, new v3d(8, 0, 0), v3d.zero);
        Assert.False(run.stopAtEnd(8));

        run.sections.Insert(1, new cRunSection(1, v3d.zero, v3d.zero, v3d.zero));
        Assert.True(run.stopAtEnd(8));
        Assert.Equal((3.5f, 4.5f), (run.sections[3].StartTime, run.stop));
        Assert.Equal((16f, 4f, 0f), (run.position(100).vx, run.velocity(4).vx, run.velocity(100).vx));
    }

    [Fact]
    public void A_heading_brought_to_the_live_time_turns_on_evenly()
    {
        Match.SimTime = 0;
        var heading = new cNewRot();
        heading.addSection(1, 0, 0, 1);

        Assert.True(heading.syncToLiveTime(2));
        Assert.Equal((1.5f, 1f), (heading.angle(2), heading.angvel(2)));
        Assert.False(heading.syncToLiveTime(0.5f));
        Assert.Equal((0.5f, 2f), (heading.stop, heading.angle(2)));
    }

    [Theory]
    [InlineData(60, 20, 45, 15)]
    [InlineData(60, 64, 30, 32)]
    [InlineData(90, 40, 45, 20)] // beyond both lines, but the goal line comes first
    [InlineData(10, 10, 10, 10)]
    public void A_way_is_cut_where_it_leaves_the_pitch(float x, float y, float cutX, float cutY) =>
        Assert.Equal(new v3d(cutX, cutY, 0), bench.Match.clampVecToPitch(v3d.zero, new v3d(x, y, 0), 0));

    [Theory]
    [InlineData(-3)]
    [InlineData(3)]
    public void A_dribble_through_the_gap_passes_between_two_opponents(float shift)
    {
        bench.Stand(Striker, 0);
        bench.Stand(bench.AwayPlayer(4), 4, shift - 6);
        bench.Stand(bench.AwayPlayer(5), 4, shift + 6);

        v3d way = v3d.pitchPos(bench.Home.goalDirection, Striker.findBestDribbleOld(out float score, 0, 0));
        Assert.InRange(4 * way.vy / way.vx * MathF.Sign(shift), 0.5f, 6);
        Assert.Equal(0.3f, score, 0.001f);
    }

    [Theory]
    [InlineData(35, subPlan.SHOOT)]
    [InlineData(-5, subPlan.DEFLECTION)]
    public void A_header_goes_at_goal_from_near_by_and_else_on_to_a_team_mate(float x, subPlan intent)
    {
        bench.Stand(Striker, x);
        bench.Stand(bench.HomePlayer(10), -5, 11);
        bench.PutBall(x, 0, 1.8f);

        cPlan plan = Enumerable.Range(0, 20).Select(_ => Striker.makeControlHeaderPlan(20, 0)).First(plan => plan != null)!;
        Assert.Equal((intent, ControlHeight.HEAD), (plan.intent, plan.actions[0].height));
        if (plan.actions[0] is cActionDeflection header)
            Assert.InRange(v3d.distXY(bench.Roll(bench.Point(x, 0, 1.8f), header.velocity).position(1), bench.Point(-5, 11)),
                0, 6);
    }

    [Fact]
    public void A_ball_along_the_ground_reaches_the_man_beside_its_way()
    {
        bench.Stand(Striker, -30);
        cPlayer mate = bench.Stand(bench.HomePlayer(10), -12, 1);
        bench.PutBall(-28);

        cPlayResult result = Striker.spaceBallAlongGround(new cActionSpaceball(bench.Point(-10), v3d.vNull, 0));
        Assert.Equal((TeamID.HOME, mate.playerNum), (result.teamInPlay, result.playerOnBall));
        Assert.True(bench.Match.ball.getPosition(result.t / 2).vz < 0.2f);
    }

    [Fact]
    public void A_fast_pace_goes_back_once_to_the_start_of_a_highlight()
    {
        var game = new HeadlessMatch(FixtureMaker.Make(3));
        game.Match.setMinorityReport(20, 25, MatchEventType.KickOff);
        game.Match.setMinorityReport(5, 8, MatchEventType.Goal);

        game.Step(30);
        Assert.Equal(20.01f, game.Time);
        game.Step(10);
        Assert.Equal(30.01f, game.Time);
    }

    [Fact]
    public void A_replay_begins_six_seconds_before_the_goal()
    {
        HeadlessMatch game = null!;
        for (int seed = 1; game?.Match.IsGoal() != true; seed++)
            for (game = new HeadlessMatch(FixtureMaker.Make(seed)); !game.IsOver && !game.Match.IsGoal();)
                game.Step(0.1f);

        Assert.Equal((game.Match.time - 6, game.Match.nextStateTime),
            (game.Match.getReplayStartTime(), game.Match.getReplayEndTime()));
    }
}
