using System.Numerics;
using Desktop;
using ME;
using ME.Data;
using Platform;
using VisualEngine;

/// <summary>A person at the keyboard of a match. His side does nothing with the ball but what he says.</summary>
public sealed class PlayingByKeysTests : IDisposable
{
    private readonly Driver driver = Showing.Open(new MatchScene());

    public PlayingByKeysTests()
    {
        driver.ReachKickOff();
        driver.Press("Play");
        driver.Hold(Key.J, 0.2);
        WaitForBall();
    }

    private static SideSteering Steering => MatchDriving.Page.Steering;

    private static SeController Scene => SeController.instance;

    [Theory]
    [InlineData(Key.J, MEEventType.Pass, MEEventType.PassSpace)]
    [InlineData(Key.K, MEEventType.Shot, MEEventType.Shot)]
    public void AKeyKicksTheBall(Key key, MEEventType kick, MEEventType orKick)
    {
        float before = Scene.time;
        driver.Wait(1);
        Assert.False(HasKicked(), "he kicks without being asked");
        driver.Hold(key, 0.2);
        for (int i = 0; i < 180 && !HasKicked(); i++)
            driver.Step();
        Assert.True(HasKicked(), "the key has no effect");

        bool HasKicked() => HasDone(kick, before) || HasDone(orKick, before);
    }

    [Theory]
    [InlineData(Key.W, 0, 1)]
    [InlineData(Key.S, 0, -1)]
    [InlineData(Key.D, 1, 0)]
    [InlineData(Key.A, -1, 0)]
    public void TheManOnTheBallRunsWhereTheKeyPoints(Key key, int right, int away)
    {
        cPlayer runner = Steering.Steered!;
        // To turn round takes a while.
        driver.Hold(key, 1.8);
        Vector3 from = PlaceOf(runner);
        driver.Hold(key, 0.6);
        Vector3 way = PlaceOf(runner) - from;
        Assert.True(way.X * right + way.Z * away > 1, $"he ran {way}");
    }

    [Fact]
    public void AnotherDefenderIsTakenByKey()
    {
        while (!OpponentsPlay())
            driver.Step();
        cPlayer? before = Steering.Steered;
        driver.Press(Key.I);
        Assert.NotSame(before, Steering.Steered);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheBallIsTackledForByKeyOnly(bool presses)
    {
        for (int frame = 0; frame < 60 * 150 && !HasTackled(); frame++)
        {
            Vector3 way = OpponentsPlay() && Steering.Steered is { } defender
                ? Scene.ball.Position - PlaceOf(defender) : default;
            Hold(Key.D, way.X > 0.5f);
            Hold(Key.A, way.X < -0.5f);
            Hold(Key.W, way.Z > 0.5f);
            Hold(Key.S, way.Z < -0.5f);
            Hold(Key.L, presses && way != default && way.Length() < 3);
            driver.Step();
        }
        Assert.Equal(presses, HasTackled());

        bool HasTackled() => HasDone(MEEventType.Tackle, 0);
    }

    public void Dispose()
    {
        GameLoop.Reset();
        SynchronizationContext.SetSynchronizationContext(null);
    }

    private void WaitForBall()
    {
        int since = 0;
        for (int frame = 0; since < 30; frame++)
        {
            Assert.True(frame < 60 * 60, "the home side never has the ball");
            driver.Step();
            cMatch match = Scene.match;
            bool isOnBall = match is { engineStateVal: engineStates.PLAYER_IN_CONTROL, teamVal: TeamID.HOME }
                && Steering.HasBall
                && Steering.Steered?.playerNum == match.playerOnBall;
            since = isOnBall ? since + 1 : 0;
        }
    }

    private static void Hold(Key key, bool isHeld)
    {
        if (Input.IsHeld(key) != isHeld)
            Input.Feed(new InputEvent(isHeld ? InputKind.KeyDown : InputKind.KeyUp, Code: (int)key));
    }

    private bool OpponentsPlay() =>
        Scene.match is { engineStateVal: engineStates.PLAYER_IN_CONTROL, teamVal: TeamID.AWAY }
            && !Steering.HasBall;

    private static bool HasDone(MEEventType deed, float since) => MatchEngineBridge.Instance!.ActionEventTimeline
        .GetEventsWithinTimeRange(since, Scene.time)
        .Exists(action => action.EventType == (ActionEventType)deed && action.Subject!.Properties.HomeTeam);

    private static Vector3 PlaceOf(cPlayer player) => PlayerVisualStore.GetPlayersTransform(player.Pointer).Position;
}
