/*
 * Checks how a player on the ball picks a dribble, how fast he is with it and what a dribble or
 * turn leads to. PitchBench places players in coordinates seen from the attacking side, so results
 * in pitch coordinates are multiplied by goalDirection before their sign is judged. Two tests read
 * the events raised on the way through the static hook of MEEventManager, which they set before
 * acting and clear before asserting.
 */
namespace Engine.Tests;

public class DribbleTests
{
    [Fact]
    public void The_dribbler_takes_the_free_lane()
    {
        var bench = new PitchBench();
        cPlayer dribbler = bench.Stand(bench.HomePlayer(9), 0);
        // Both opponents stand ahead on the side of positive y, so the free way forward is towards
        // negative y.
        bench.Stand(bench.AwayPlayer(3), 3, 1.5f);
        bench.Stand(bench.AwayPlayer(4), 3.5f, 3.5f);

        DribbleDirection touch = Choose(dribbler, cPlayer.eDribbleIntent.ADVANCE);

        Assert.True(touch.valid);
        Assert.True(touch.direction.vx * bench.Home.goalDirection > 0);
        Assert.True(touch.direction.vy * bench.Home.goalDirection < 0);
        Assert.InRange(touch.objectiveClarity, 0, 2 / MathF.PI + 0.001f);
    }

    [Fact]
    public void Deep_in_his_own_half_he_plays_it_forward()
    {
        var bench = new PitchBench();
        cPlayer dribbler = bench.Stand(bench.HomePlayer(9), -28.6f);
        float score = 1.5f;
        DribbleDirection touch = dribbler.FindBestDribble(ref score, cPlayer.eDribbleIntent.HOLD, 0);
        // The score passed by reference comes back unchanged and the touch itself scores 0, so
        // this forward touch of 2.5 m is a fallback and not the winner of a comparison.
        Assert.Equal((1.5f, 0f, 2.5f), (score, touch.score, touch.distance));
        Assert.Equal(bench.Home.goalDirection, touch.direction.vx);
    }

    [Theory]
    [InlineData(true, typeof(DribbleMEEvent))]
    [InlineData(false, typeof(ControlMEEvent))]
    public void A_turn_is_a_first_touch_only_for_who_just_got_the_ball(bool hadBall, Type shown)
    {
        var bench = new PitchBench();
        cPlayer player = bench.Stand(bench.HomePlayer(9), 0), passer = bench.HomePlayer(8);
        bench.PutBall(0.3f);
        bench.Match.prevTeamInPlay = TeamID.HOME;
        bench.Match.prevPlayerOnBall = passer.playerNum;
        // Decides the outcome: if he was on the ball in the state before, the turn is a dribble;
        // if the passer was, it is his first touch.
        bench.Match.prevStatePlayerOnBall = (hadBall ? player : passer).playerNum;
        var events = new List<MEEvent>();
        MEEventManager.OnMEEventGenerated = events.Add;
        player.turnToAngle(new cActionTurn(new cFootTurnRes { turn = new cTurnRes(true, 1, 0.5f) }));
        // The hook is static, so it is cleared before the assertion; a failure would otherwise
        // leave it in place for later tests.
        MEEventManager.OnMEEventGenerated = null;
        Assert.Contains(events, happened => happened.GetType() == shown);
    }

    [Fact]
    public void A_steered_side_heads_for_goal_and_leaves_the_rest_to_its_user()
    {
        var bench = new PitchBench(homeIsSteered: true);
        // A steered side is given one option, the other side six to choose from.
        Assert.Single(Choose(bench.Stand(bench.HomePlayer(9), 0), cPlayer.eDribbleIntent.ADVANCE).options);
        Assert.Equal(6, Choose(bench.Stand(bench.AwayPlayer(9), 0), cPlayer.eDribbleIntent.ADVANCE).options.Count);
    }

    [Fact]
    public void A_super_sprint_speeds_up_him_who_used_it_and_nobody_else()
    {
        var bench = new PitchBench(homeIsSteered: true);
        cPlayer[] men = [bench.HomePlayer(9), bench.HomePlayer(8), bench.AwayPlayer(9)];
        // Measured before the sprint is switched on, so that each ratio below shows the sprint
        // alone.
        float[] before = [.. men.Select(man => man.GetDribbleSpeed(true))];
        (men[0].SuperSprintStartTime, men[0].SuperSprintEndTime) = (9, 13);
        (bench.Match.DribbleInfo.SuperSprintEnabled, bench.Match.DribbleInfo.SuperSprintValue) = (true, 50);
        // A value of 50 makes the sprinter 1.5 times as fast. A teammate and an opponent stay at
        // 1, although the setting belongs to the whole match.
        Assert.Equal([1.5f, 1, 1], men.Zip(before, (man, speed) => MathF.Round(man.GetDribbleSpeed(true) / speed, 2)));
    }

    [Fact]
    public void Keepers_do_not_dribble()
    {
        var bench = new PitchBench();
        cPlayer keeper = bench.HomePlayer(1);
        cDecisionResult result = keeper.onBallPlayerDecisions.results[(int)eOnBallDecisions.DRIBBLE_FORWARDS];
        Assert.False(keeper.getDribbleScore(result, v3d.zero, new cPlayer.cPlanData(), null, 0));
        // The refusal is reported twice, by the return value and in the result passed in.
        Assert.Equal(eDecisionState.REJECTED, result.state);
    }

    [Fact]
    public void Nobody_tackles_a_man_who_runs_the_ball_out()
    {
        var bench = new PitchBench();
        cPlayer dribbler = bench.Stand(bench.HomePlayer(9), 0, 31), tackler = bench.Stand(bench.AwayPlayer(4), 0.3f, 32);
        dribbler.TimeInPossession = 100;
        bench.Match.prevStateTime = 9;
        bench.Match.ball.kick(new p3d(bench.Point(-1, 31.3f), bench.Point(1), 9));
        var events = new List<MEEvent>();
        MEEventManager.OnMEEventGenerated = events.Add;

        // From y = 31, a dribble of 6 m straight towards the side crosses the touchline at 32,
        // although an opponent stands right beside the path.
        cPlayResult result = ModularMatchSections.Dribble_Qev_Unified(
            new cActionDribble(bench.Point(0, 1)) { distance = 6 }, dribbler);

        MEEventManager.OnMEEventGenerated = null;
        Assert.Equal((engineStates.OUT_OF_PLAY, TeamID.HOME), (result.engineStateVal, result.teamInPlay));
        Assert.DoesNotContain(events, happened => happened is TackleMEEvent);
        // The opponent must not have used up a tackle either: one second on he is still free to
        // make one.
        Assert.True(tackler.IsAbleToTackle(1));
    }

    /// <summary>
    /// The score has to be a variable to be passed by reference; its final value is dropped, as the
    /// callers look only at the touch.
    /// </summary>
    private static DribbleDirection Choose(cPlayer dribbler, cPlayer.eDribbleIntent intent)
    {
        float score = 1;
        return dribbler.FindBestDribble(ref score, intent, 0);
    }
}
