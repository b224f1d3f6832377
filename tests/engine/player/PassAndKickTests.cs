/*
 * Checks the choice and aim of passes, the spread of kicks, the worth of dribble touches and the
 * point for a ball into space. The first tests call static helpers or single objects with plain
 * numbers and need no match. The later ones build a PitchBench for themselves, so no player or
 * ball state passes between cases. Consider turns a kind of pass into the matching scoring call
 * and returns the option that the call fills.
 */
namespace Engine.Tests;

public class PassAndKickTests
{
    private static readonly v3d OurGoal = new(-45, 0, 0);

    [Theory]
    [InlineData(-30, 20, -41, 0, true)] // ends before the goal
    [InlineData(-42, 20, -42, -20, true)] // crosses the mouth
    [InlineData(-30, 20, -30, -20, false)] // crosses well in front
    [InlineData(-10, 0, 20, 10, false)] // leads away from goal
    public void Passes_stay_out_of_the_mouth_of_the_own_goal(float fromX, float fromY, float toX, float toY, bool dangerous) =>
        Assert.Equal(dangerous, cPlayer.passGoesThroughBox(OurGoal, new v3d(fromX, fromY, 0), new v3d(toX, toY, 0)));

    /// <summary>
    /// The radius falls in a straight line, 3 - 2.9 * skill, so 0.5 gives 1.55. Without a limit on
    /// skill, 11 would make it negative.
    /// </summary>
    [Theory]
    [InlineData(0, 3)]
    [InlineData(0.5f, 1.55f)]
    [InlineData(1, 0.1f)]
    [InlineData(11, 0.1f)] // a boosted skill is no worse than a perfect one
    public void A_better_kicker_strays_less(float skill, float metres) =>
        Assert.Equal(metres, cPlayer.GetErrorRadius(skill, 1), 3);

    [Theory]
    [InlineData(cPlayer.eDribbleIntent.ADVANCE, 0, 1.5f)]
    [InlineData(cPlayer.eDribbleIntent.HOLD, 0, 1.2f)]
    [InlineData(cPlayer.eDribbleIntent.ADVANCE, 33, 0)] // past the line where touches end
    public void A_touch_is_worth_less_near_an_opponent_or_the_edge(cPlayer.eDribbleIntent intent, float x, float expected)
    {
        var touch = new DribbleKickOption(intent, cPlayer.DribbleKickDistance.FAR) { destination = new v3d(x, 0, 0) };
        // An obstacle 8 m behind the destination leaves the touch its full score for that intent.
        // The second one, 1 m beside it, must bring the score of the same object down to 0.
        new DribbleObstacle(null!) { pos = new v3d(x - 8, 0, 0) }.CalculateKickResult(touch);
        Assert.Equal(expected, touch.kickScore, 3);

        new DribbleObstacle(null!) { pos = new v3d(x, 1, 0) }.CalculateKickResult(touch);
        Assert.Equal(0, touch.kickScore, 3);
    }

    [Theory]
    [InlineData(eOnBallDecisions.PASS_FORWARDS, 9, 8)]
    [InlineData(eOnBallDecisions.PASS_BACKWARDS, -9, -8)]
    [InlineData(eOnBallDecisions.LONG_BALL, 30, 27)]
    [InlineData(eOnBallDecisions.SPACE_BALL, 15, 21)] // the space ahead of him counts
    public void The_free_man_gets_the_ball(eOnBallDecisions kind, float x, float opponentX)
    {
        // Plays the scene and its mirror image, so that a fixed liking for one side or one player
        // cannot pass for a good choice. Position 6 is free; an opponent stands next to position 7
        // on the other side.
        foreach (int side in new[] { 1, -1 })
        {
            var bench = new PitchBench();
            cPlayer passer = bench.Stand(bench.HomePlayer(8), 0), free = bench.Stand(bench.HomePlayer(6), x, 6 * side);
            bench.Stand(bench.HomePlayer(7), x, -6 * side);
            bench.Stand(bench.AwayPlayer(5), opponentX, -5 * side);
            bench.Stand(bench.AwayPlayer(4), 40);
            bench.Stand(bench.AwayPlayer(1), 44);
            bench.PutBall(0);
            bench.Home.CreateQuickTeamPos();
            bench.Away.CreateQuickTeamPos();
            cMatchSetup.ModDecisionWeights(passer);

            // The kick is the last action of the plan. No plan, or another kind of action, leaves
            // the receiver null and fails the comparison.
            cAction? kick = Consider(passer, kind).plan?.actions[^1];
            cPlayer? receiver = (kick as cActionPass)?.receiver ?? (kick as cActionLongball)?.receiver
                ?? (kick as cActionSpaceball)?.receiver;
            Assert.Equal(free.playerNum, receiver?.playerNum);
        }
    }

    [Fact]
    public void Keeper_points_stay_inside_the_area()
    {
        // For direction 1 the own goal is at -45. The result lies 15.5 m in front of it and 19.15
        // m to the side, about a metre inside the lines of a standard penalty area.
        var point = new v3d(10, 25, 0);
        cPlayer.clampToPenaltyArea(ref point, 1);
        Assert.Equal(new v3d(-29.5f, 19.15f, 0), point);
    }

    [Theory]
    [InlineData(0, 0, 40, 0)]
    [InlineData(0.2f, 0.2f, 40, 0)] // a stick that hardly moves names no direction, so he plays it where he runs
    [InlineData(0, 1, 0, 40)]
    public void A_ball_into_space_follows_the_stick_or_the_runner(float stickX, float stickY, float x, float y)
    {
        var bench = new PitchBench();
        bench.PutBall(0);
        cPlayer runner = bench.Stand(bench.HomePlayer(9), 0);
        runner.newRun = new cNewRun(runner.Id);
        // Gives him a speed along x, the only source of a direction when the stick is near rest:
        // 0.2 on both axes is a length of about 0.28 and still does not count.
        runner.newRun.addSection(1000, v3d.zero, new v3d(5, 0, 0));

        v3d target = bench.Match.GetButtonPassSpacePosition(runner, new v3d(stickX, stickY, 0), 1);
        Assert.Equal(0, v3d.distXY(new v3d(x, y, 0), target), 2);
    }

    [Fact]
    public void An_aimed_pass_starts_on_the_ground_and_where_it_is_kicked()
    {
        var bench = new PitchBench();
        cPlayer kicker = bench.Stand(bench.HomePlayer(9), 0);
        bench.Roll(bench.Point(0), new v3d(10, 0, 8));
        Assert.Equal(0, Aim().vz);

        // The added state runs from 10, the bench's current time, to 12, so the match now has a
        // pass under way. The target must then lie 40 m from the ball's starting point.
        bench.Match.stateHistory.Add(new cState { time = 10, nextStateTime = 12, action = actions.PASS });
        Assert.Equal(0, v3d.dist(new v3d(0, 40, 0), Aim()), 2); // the kick that the older input asked for is replaced

        v3d Aim() => bench.Match.GetButtonPassSpacePosition(kicker, new v3d(0, 1, 0), 1);
    }

    [Fact]
    public void An_aimed_pass_that_nobody_reaches_goes_where_it_was_aimed()
    {
        var bench = new PitchBench();
        cPlayer kicker = bench.Stand(bench.HomePlayer(9), 0, -14);
        v3d target = bench.Point(-22, -27);
        for (int i = 0; i < 20; i++)
        {
            bench.PutBall(0, -14, 1.3f);
            var pass = new cActionSpaceball(target, v3d.vNull, 0) { customInput = true, speedRange = new cRange(1, 0) };
            kicker.spaceBallCustom(pass);
            p3d flight = bench.Match.ball.sections[^1];
            // Looks for a moment in the first two seconds when the ball is below 2.3 and within 3
            // m of the target, which is about 25.6 m away. Positions are v3d too, so vz is the
            // height here.
            Assert.Contains(Enumerable.Range(0, 100), step => flight.position(step * 0.02f) is { vz: < 2.3f } ball
                && v3d.distXY(ball, target) < 3);
        }
    }

    private static cDecisionResult Consider(cPlayer passer, eOnBallDecisions kind)
    {
        cDecisionResult option = passer.onBallPlayerDecisions.results[(int)kind];
        var plans = new cPlayer.cPlanData();
        switch (kind)
        {
            case eOnBallDecisions.PASS_FORWARDS:
                passer.getBestPassScore(option, plans, null, true, 1, 100, 0);
                break;
            case eOnBallDecisions.PASS_BACKWARDS:
                passer.getBackPassScore(option, plans, null, 100, 0);
                break;
            case eOnBallDecisions.LONG_BALL:
                passer.getLongBallScore(option, 0, plans, null, 100, 0);
                break;
            // Stands for SPACE_BALL, but would also catch a kind without a case of its own.
            default:
                passer.getSpaceBallScore(option, plans, null, cSpaceballConfig.spaceBall, 100, 0, null);
                break;
        }

        return option;
    }
}
