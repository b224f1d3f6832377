using System.Numerics;
using Desktop;
using ME;
using ME.Data;
using Platform;
using VisualEngine;
using Zavo;

/// <summary>A person at keyboard and mouse of a shown match. His side does nothing with the ball but what he says.</summary>
public sealed class PlayingByKeysTests : IDisposable
{
    private readonly Driver driver = Showing.Open(new MatchScene());

    public PlayingByKeysTests()
    {
        driver.TakeOver();
        Match.EnableTackling = false;
        driver.GetBall();
    }

    private static SeController Scene => SeController.instance;

    private static cMatch Match => Scene.match;

    private static Vector3 Ahead => new(Match.HomeTeam.goalDirection, 0, 0);

    private static Vector3 Place => PlaceOf(Hands.Steered!);

    [Fact]
    public void Keys_and_clicked_buttons_kick_the_ball()
    {
        Kicks(MEEventType.PassSpace, () => driver.Hold(Key.J, 0.2));
        Kicks(MEEventType.PassSpace, () => driver.Hold(Key.U, 0.2));
        Kicks(MEEventType.PassSpace, () =>
        {
            driver.Drag("Pass", new Vector2(0, -60));
            Assert.True(Match.Inputs.HomeInput is MatchInputPass { lofted: true }, "a drag upwards does not lift the ball");
            Assert.Null(SwipeKickInputController.Instance.CurrentInputData);
        });
        CarryTo(16);
        Kicks(MEEventType.Shot, () => driver.Hold(Key.K, 0.2));
    }

    [Fact]
    public void The_man_on_the_ball_runs_where_the_key_points_and_his_arrow_with_him()
    {
        foreach ((Key key, Vector3 way) in (ReadOnlySpan<(Key, Vector3)>)
            [(Key.W, Vector3.UnitZ), (Key.S, -Vector3.UnitZ), (Key.D, Vector3.UnitX), (Key.A, -Vector3.UnitX)])
        {
            driver.GetBall();
            cPlayer runner = Hands.Steered!;
            // To turn round takes a while.
            driver.Hold(key, 1.8);
            Vector3 from = PlaceOf(runner);
            driver.Hold(key, 0.6);
            Assert.True(Vector3.Dot(PlaceOf(runner) - from, way) > 1, $"with {key} he ran {PlaceOf(runner) - from}");
            driver.Step();
            SceneObject arrow = PlayerVisualStore.GetPlayerVisuals(runner.Id)!.playerCircle!.Object.Find("DirectionArrow/Arrow")!;
            Assert.True(Vector3.Dot(arrow.Up, way) > 0.7f, $"let go after {key}, the arrow points {arrow.Up}");
        }
    }

    [Fact]
    public void A_tap_leads_him_a_swipe_passes_and_a_swipe_into_the_goal_shoots()
    {
        Vector3 tapped = Place + new Vector3(0, 0, Place.Z > 0 ? -5 : 5);
        driver.Swipe(tapped, tapped);
        // The camera moves on under the still pointer.
        Assert.InRange(v3d.distXY(Assert.IsType<MatchInputDribble>(Match.Inputs.HomeDribbleInput).target, new v3d(tapped)),
            0, 2);
        Kicks(MEEventType.PassSpace, () =>
        {
            Vector3 to = Place + 8 * Ahead;
            driver.Swipe(Place, to);
            Assert.InRange(v3d.distXY(Assert.IsType<MatchInputPass>(Match.Inputs.HomeInput).target, new v3d(to)), 0, 0.5f);
        });
        CarryTo(26);
        Kicks(MEEventType.Shot, () =>
        {
            driver.Swipe(Place, new v3d(45 * Ahead.X, 2.5f * Ahead.X, 2).ToScreen(true));
            Assert.Equal(SwipeKickShoot.eShotTarget.TopRight,
                Assert.IsType<MatchInputShoot>(Match.Inputs.HomeInput).ShotData.Input.ShotTarget);
        });
    }

    [Fact]
    public void Another_defender_is_taken_by_key_and_by_click_and_is_always_marked()
    {
        Match.EnableTackling = true;
        foreach (Action change in (Action[])[() => driver.Press(Key.I), () => driver.Press("Switch")])
        {
            driver.LoseBall();
            cPlayer? before = Hands.Steered;
            change();
            driver.Step();
            Assert.NotSame(before, Hands.Steered);
            SceneObject marker = PlayerVisualStore.GetPlayerVisuals(Hands.Steered!.Id)!.playerCircle!.Object;
            Assert.True(marker.Find("AnimatedRing")!.IsActive && marker.Find("Focus/FocusArrow")!.IsActive);
            Assert.True(MatchMinimap.instance!.Find<MinimapMarker>($"PlayerArea/HOME-{Hands.Steered.teamPos}")!.IsRinged);
        }
    }

    [Theory]
    [InlineData("nothing", null)]
    [InlineData("L", false)]
    [InlineData("K", true)]
    [InlineData("tap", false)]
    [InlineData("swipe", true)]
    public void The_ball_is_tackled_for_only_when_asked(string how, bool? slides)
    {
        Match.EnableTackling = true;
        // The tackle that has won the ball at first is not meant.
        driver.Wait(1.5);
        float start = Scene.time, end = start + (slides == null ? 40 : 170);
        while (Tackle() == null && Scene.time < end)
        {
            driver.LoseBall();
            Vector3 way = Scene.ball.Position - Place;
            if (way.Length() > 8)
                driver.Press(Key.I);
            if (Enum.TryParse(how, out Key key))
                driver.Hold(key, 1.5);
            else if (slides != null && way.Length() <= 8)
                driver.Swipe(Place, how == "tap" ? Place : Scene.ball.Position);
            driver.Wait(slides == null ? 0.2 : 0.5);
        }
        Assert.Equal(slides, Tackle()?.ForceSlide);

        TackleActionEvent? Tackle() => Done(MEEventType.Tackle, start) as TackleActionEvent;
    }

    /// <summary>Their near planes leave out the stand behind the camera, and would cut into a picture that is too wide.</summary>
    [Fact]
    public void Every_view_shows_whole_grass_at_the_keepers_kick()
    {
        driver.LoseBall();
        driver.SkipUntil("the own keeper's kick", static () => Match.teamVal == Match.managedTeam
            && Match.engineStateVal is engineStates.GOAL_KICK_PREPARE or engineStates.KEEPER_KICK_PREPARE);
        foreach (MatchdayConstants.CameraMode view in Enum.GetValues<MatchdayConstants.CameraMode>())
        {
            MatchCameraController.instance!.SelectedCameraMode = view;
            driver.Wait(1.5);
            Camera camera = Camera.Main!;
            float half = float.DegreesToRadians(camera.FieldOfViewDegrees / 2), down = MathF.Asin(-camera.Object.Forward.Y);
            float grass = camera.Object.Position.Y / MathF.Sin(down + half) * MathF.Cos(half);
            Assert.True(grass > camera.Near, $"{view}: the grass begins {grass} m away, the picture {camera.Near} m");
        }
    }

    public void Dispose()
    {
        GameLoop.Reset();
        SynchronizationContext.SetSynchronizationContext(null);
    }

    private void CarryTo(float metres) => driver.PlayUntil("the other half", () =>
        Hands.Controls.CurrentPlayer != null && Place.X * Ahead.X > metres && Match.WillPlayerOnBallStayOnBall(), () =>
    {
        Hands.Hold(Key.L, !Hands.HasBall);
        Hands.Push(Hands.Controls.CurrentPlayer == null ? v3d.zero : new v3d(45 * Ahead - Place));
    });

    private void Kicks(MEEventType kick, Action ask)
    {
        Hands.Push(v3d.zero);
        driver.GetBall();
        float before = Scene.time;
        driver.Step();
        Assert.Null(Done(kick, before));
        ask();
        for (int i = 0; i < 180 && Done(kick, before) == null; i++)
            driver.Step();
        Assert.NotNull(Done(kick, before));
        driver.Wait(0.3);
    }

    private static ActionEvent? Done(MEEventType deed, float since) => MatchEngineBridge.Instance!.ActionEventTimeline
        .GetEventsWithinTimeRange(since, Scene.time)
        .Find(action => action.EventType == (ActionEventType)deed && action.Subject!.Properties.HomeTeam);

    private static Vector3 PlaceOf(cPlayer player) => PlayerVisualStore.GetPlayersTransform(player.Pointer).Position;
}
