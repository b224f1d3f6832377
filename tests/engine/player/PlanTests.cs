/*
 * Checks plans, which are lists of actions, and the choices made around them: which step counts as
 * aimed at a team-mate, when a turn ends a plan, where a clearance goes, where a kicker stands and
 * which offer wins. The cases that need a pitch build their own PitchBench, put a player and the
 * ball on it and then ask one question. The others work on plain objects. Places given to the
 * bench depend on the end the home side attacks, so results are compared through bench.Point, the
 * goal direction or an absolute value.
 */
namespace Engine.Tests;

public class PlanTests
{
    private static readonly cRange Speeds = new(10, 20);

    private static cActionPass Pass() => new(null, v3d.zero, Speeds, Foot.RIGHT, true, false, false);

    [Fact]
    public void The_last_step_towards_a_team_mate_is_the_pass_or_the_long_ball()
    {
        // The dribble and the shot stand behind the long ball, so the search has to pass over
        // them, and the pass in front of it shows that the later of two candidates wins.
        var longBall = new cActionLongball(v3d.zero, 0);
        var plan = new cPlan(subPlan.PASS) { actions = { Pass(), longBall, new cActionDribble(v3d.zero), new cActionShoot() } };

        Assert.Same(longBall, plan.findLastPlayerTargettingAction());
        Assert.Null(new cPlan(subPlan.SHOOT) { actions = { new cActionShoot() } }.findLastPlayerTargettingAction());
    }

    [Theory]
    [InlineData(20, false)]
    [InlineData(31.5f, true)]
    public void A_plan_ends_when_its_turn_takes_the_ball_over_the_line(float y, bool ends)
    {
        var bench = new PitchBench();
        cPlayer player = bench.Stand(bench.HomePlayer(9), 0, y);
        bench.PutBall(0, y);
        // The turn points straight across the pitch towards y 40, so the starting place alone
        // decides: from 20 the ball stays in, from 31.5 it crosses the line.
        var turn = new cFootTurnRes
        {
            turn = new cTurnRes(true, cRot.vectorToAngle(bench.Point(0, y), bench.Point(0, 40)), 0.6f)
        };
        (bench.Match.plan, bench.Match.planIndex) =
            (new cPlan(subPlan.SHOOT) { actions = { new cActionTurn(turn), new cActionShoot() } }, 0);

        // This call has to come before the next check, because running the plan is also what
        // clears Match.plan.
        Assert.Equal(ends, player.orchestrate()!.engineStateVal == engineStates.OUT_OF_PLAY);
        Assert.Equal(ends, bench.Match.plan == null);
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(-1, false)]
    public void Only_a_man_who_faces_up_the_pitch_clears_the_ball_that_way(int facing, bool clears)
    {
        var bench = new PitchBench();
        cPlayer player = bench.Stand(bench.HomePlayer(4), -30);
        bench.PutBall(-30);
        // Multiplying by the goal direction makes 1 mean "towards the goal he attacks" at either
        // end, and -1 his own goal.
        player.rot = cRot.constRot(facing * bench.Home.goalDirection * MathF.PI / 2, 0, 5);
        Assert.Equal(clears, new Clearance(player, 0).Upfield(null, 0) != null);
    }

    [Theory]
    [InlineData(TeamID.HOME, -5, cPlayer.cPlanData.eHighestScorer.CLEARANCE_1)]
    [InlineData(TeamID.HOME, 5, cPlayer.cPlanData.eHighestScorer.CLEARANCE_2)]
    [InlineData(TeamID.AWAY, -5, cPlayer.cPlanData.eHighestScorer.CLEARANCE_1)]
    [InlineData(TeamID.AWAY, 5, cPlayer.cPlanData.eHighestScorer.CLEARANCE_2)]
    public void Between_both_flags_a_hasty_ball_goes_to_the_side_he_faces(
        TeamID side, float y, cPlayer.cPlanData.eHighestScorer flag)
    {
        var bench = new PitchBench();
        bench.PutBall(0);
        cPlayer player = bench.Match.teams[side].teamPos[4];
        v3d faced = v3d.pitchPos(player.team.goalDirection, new v3d(-40, y, 0));
        player.rot = cRot.constRot(cRot.vectorToAngle(v3d.zero, faced), 0, 5);
        var clearance = new Clearance(player, 0);

        cActionLongball kick = clearance.ToFlag()!;

        Assert.Equal(flag, clearance.Side);
        // A positive product means both y values have the same sign, so the check holds for both
        // teams without knowing which way either plays.
        Assert.True(kick.passPos.vy * faced.vy > 0);
    }

    [Fact]
    public void Only_a_turn_names_the_receiver() => Assert.Null(new cPlan(subPlan.PASS) { actions = { Pass() } }.getReciever());

    [Fact]
    public void Steps_without_a_kick_position_leave_the_kicker_where_he_is()
    {
        var bench = new PitchBench();
        cPlayer player = bench.Stand(bench.HomePlayer(9), 3, 2);
        player.syncToState();
        foreach (cAction step in (cAction[])[new cActionLongball(v3d.zero, 0), new cActionSpaceball(), new cActionShoot()])
            step.startAction(player, 1);
        Assert.Equal(bench.Point(3, 2), player.getPosition(2));

        // The three actions above were started on this same player, so he is synced again before
        // the one step that does move him.
        player.syncToState();
        new cActionShoot { playerKickPos = bench.Point(5, 2) }.startAction(player, 1);
        Assert.Equal(5, MathF.Abs(player.getPosition(2).vx), 1);
    }

    [Fact]
    public void A_lower_offer_leaves_the_running_best_alone()
    {
        // The minimum follows the best score less the variance: 700 - 600 = 100. Had the offer of
        // 699 been taken, it would be 99.
        var best = new cPlayer.cPlanData { scoreVariance = 600 };
        best.Offer(700, cPlayer.cPlanData.eHighestScorer.SHOOT);
        best.Offer(699, cPlayer.cPlanData.eHighestScorer.DRIBBLE);

        Assert.Equal(cPlayer.cPlanData.eHighestScorer.SHOOT, best.highestScorer);
        Assert.Equal(100, best.MinimumValidScore);
    }
}
