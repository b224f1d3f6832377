using Zavo;
using static ME.engineStates;

namespace Engine.Tests.Scene;

/// <summary>The circle that aims a restart, against an opponent who gives them away.</summary>
public sealed class RestartAimTests : IDisposable
{
    private const float Frame = 1 / 30f;

    private readonly HeadlessMatch game = new(FixtureMaker.Make(2), minutes: 10);
    private readonly ClumsyOpponent opponent;

    public RestartAimTests()
    {
        opponent = new ClumsyOpponent();
        MatchFeaturePlaceholder.UseGoalWinCount = false;
        Chance.Seed(1);
        Hands.Join(() => game.Step(Frame));
    }

    private static SetPieceTargetUI Target => SetPieceTargetUI.Instance!;

    private static v3d Centre => new(Target.Object.Position with { Y = 0 });

    private cPlayer Taker => Hands.Steered!;

    [Fact]
    public void Ten_corners_come_down_in_the_circle_that_a_hold_has_widened()
    {
        using var seen = new Spectator(game);
        for (int corner = 0; corner < 10; corner++)
        {
            Reach(FixedRollbackType.Corner);
            Move(-Centre, 0.1f + 0.02f * corner);
            float narrow = Target.Radius;
            Hands.Hold(Hands.Pass);
            Wait(0.8f);
            Assert.Equal(narrow + 2, Target.Radius, 0.001f);
            (v3d centre, int touches) = (Centre, seen.Touches.Count);
            Hands.Hold(Hands.Pass, false);
            Wait(Frame);
            Move(-Centre, 0.1f);
            Assert.Equal(centre, Centre);
            while (seen.Touches.Count == touches)
                Wait(Frame);
            Assert.InRange(v3d.distXY(seen.Touches[touches].Flight.sections[1].pos, centre), 0, narrow + 2);
        }
    }

    [Theory]
    [InlineData(FixedRollbackType.Corner)]
    [InlineData(FixedRollbackType.GoalKick)]
    [InlineData(FixedRollbackType.KeeperKick)]
    [InlineData(FixedRollbackType.FreeKick)]
    [InlineData(FixedRollbackType.ThrowIn)]
    public void An_aimed_restart_goes_to_its_circle_also_when_the_time_runs_out(FixedRollbackType kind)
    {
        using var seen = new Spectator(game);
        for (int restart = 0; restart < 3; restart++)
        {
            Reach(kind);
            Wait(0.5f);
            Move(-Centre, 0.1f + 0.05f * restart);
            (v3d centre, float radius, int touches) = (Centre, Target.Radius, seen.Touches.Count);
            while (seen.Touches.Count == touches)
                Wait(Frame);
            IEnumerable<v3d> low = Enumerable.Range(0, 120).Select(step => seen.Touches[touches].PlaceAfter(step / 30f))
                .Where(place => place.vz < 1);
            Assert.InRange(low.Min(place => v3d.distXY(place, centre)), 0, radius + 0.5f);
        }
    }

    [Fact]
    public void A_free_kick_played_through_without_a_direction_goes_forwards()
    {
        using var seen = new Spectator(game);
        for (int freeKick = 0; freeKick < 4; freeKick++)
        {
            Reach(FixedRollbackType.FreeKick);
            Wait(1);
            (int forward, int touches) = (Taker.team.goalDirection, seen.Touches.Count);
            Hands.Hold(Hands.Through);
            Wait(0.3f);
            Hands.Hold(Hands.Through, false);
            while (seen.Touches.Count == touches)
                Wait(Frame);
            v3d way = seen.Touches[touches].PlaceAfter(1) - seen.Touches[touches].PlaceAfter(0);
            Assert.True(way.vx * forward > 5, $"free kick {freeKick + 1} went {way} in a second");
        }
    }

    [Fact]
    public void Twenty_short_corners_along_either_line_stay_in_play_until_somebody_has_the_ball()
    {
        for (int corner = 0; corner < 20; corner++)
        {
            Reach(FixedRollbackType.Corner);
            v3d flag = Taker.GetPositionAbs(game.Time);
            Move(corner % 2 == 0 ? new v3d(flag.vx, 0, 0) : new v3d(0, flag.vy, 0), 1);
            Move(flag - Centre, 0.05f * corner);
            Hands.Tap(Hands.Pass);
            while (game.Match.currentState!.engineStateVal != CORNER)
                Wait(Frame);
            Assert.NotEqual(OUT_OF_PLAY, game.Match.currentState.nextEngineStateVal);
        }
    }

    [Theory]
    [InlineData(FixedRollbackType.ThrowIn, 1, 20)]
    [InlineData(FixedRollbackType.GoalKick, 10, 50)]
    public void The_stick_takes_it_no_further_and_no_nearer_than_the_kick_can_go(FixedRollbackType kind,
        float nearest, float furthest)
    {
        Reach(kind);
        v3d from = Taker.GetPositionAbs(game.Time), start = Centre;
        Move(Centre - from, 0.2f);
        Assert.InRange(v3d.distXY(start, Centre), 4.5f, 7.5f);
        Move(Centre - from, 2);
        Assert.InRange(v3d.distXY(from, Centre), furthest - 1.5f, furthest);
        Move(from - Centre, 2.5f);
        Assert.InRange(v3d.distXY(from, Centre), nearest - 0.1f, nearest + 1.2f);
    }

    [Fact]
    public void A_penalty_is_aimed_within_the_goal_and_shot_once()
    {
        Reach(FixedRollbackType.Penalty);
        Assert.Equal(0.1f + 0.9f * Taker.attributes.penalties.value, Target.Radius, 0.001f);
        Move(new v3d(Taker.team.goalDirection, 1, 0), 1);
        v3d aim = new(Target.Object.Position);
        Assert.True(aim is { vy: > 2.6f and <= 3.66f, vz: > 1.4f and <= 2.44f }, $"it is at {aim}");
        Hands.Tap(Hands.Shoot);
        Wait(Frame);
        Assert.InRange(v3d.dist(Assert.IsType<MatchInputPenaltyKick>(game.Match.Inputs.HomeInput).shotData.Aim, aim),
            0, Target.Radius);
    }

    [Fact]
    public void A_penalty_that_nobody_aims_goes_to_the_side_on_which_its_circle_waits()
    {
        for (int penalty = 0; penalty < 3; penalty++)
        {
            Reach(FixedRollbackType.Penalty);
            float side = new v3d(Target.Object.Position).vy;
            Hands.Tap(Hands.Shoot);
            Wait(Frame);
            Assert.True(side * Assert.IsType<MatchInputPenaltyKick>(game.Match.Inputs.HomeInput).shotData.Aim.vy > 0);
            while (Hands.Restart == FixedRollbackType.Penalty)
                Wait(Frame);
        }
    }

    [Fact]
    public void The_stick_moves_it_also_soon_after_a_kick_off()
    {
        // It hears of no button before it was first shown.
        Target.SetPlayerTakingSetPiece(game.Match.HomeTeam.teamPos[1]);
        Wait(Frame);
        Reach(FixedRollbackType.KickOff);
        float since = game.Time;
        Reach(FixedRollbackType.KeeperKick);
        Assert.InRange(game.Time - since, 0, 20);
        v3d start = Centre;
        Move(-Centre, 0.2f);
        Assert.NotEqual(start, Centre);
    }

    [Fact]
    public void Who_takes_over_at_a_restart_gets_the_time_that_a_person_gets()
    {
        SideHandover handover = SwipeKickInputController.Instance.Handover;
        handover.GiveBack();
        opponent.Only = FixedRollbackType.Corner;
        while (game.Match.currentState!.engineStateVal != CORNER_PREPARE || !game.Match.IsInSetPieceInputState())
            Wait(Frame);
        handover.TakeOver();
        float since = game.Time;
        while (game.Match.currentState!.engineStateVal == CORNER_PREPARE)
            Wait(Frame);
        Assert.InRange(game.Time - since, 7, 13);
    }

    public void Dispose()
    {
        MatchFeaturePlaceholder.UseGoalWinCount = true;
        GameLoop.Reset();
    }

    private void Wait(float seconds)
    {
        Assert.False(game.IsOver, "the match is over");
        for (int frame = 0; frame < MathF.Round(seconds / Frame); frame++)
            GameLoop.Step(Frame);
    }

    private void Move(v3d way, float seconds)
    {
        Hands.Push(way);
        Wait(seconds);
        Hands.Push(v3d.zero);
    }

    private void Reach(FixedRollbackType kind)
    {
        for (opponent.Only = kind; Hands.Restart != kind; Wait(Frame))
        {
            if (Hands.HasBall)
                Hands.Tap(Hands.Restart == FixedRollbackType.Penalty ? Hands.Shoot : Hands.Pass);
        }
        Wait(Frame);
    }
}
