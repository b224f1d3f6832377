using System.Numerics;
using Desktop;
using ME;
using ME.Data;
using Platform;

/// <summary>A person at the keyboard of a match. His side does nothing with the ball but what he says.</summary>
public sealed class PlayingByKeysTests : IDisposable
{
    private readonly Driver driver = Showing.Open(new MatchScene());
    private readonly WatchedMatch watched = Scenes.FindFirst<WatchedMatch>()!;

    public PlayingByKeysTests()
    {
        driver.Press("Play");
        driver.Hold(Key.J, 0.2);
        WaitForBall();
    }

    [Theory]
    [InlineData(Key.J, MEEventType.Pass, MEEventType.PassSpace)]
    [InlineData(Key.K, MEEventType.Shot, MEEventType.Shot)]
    public void AKeyKicksTheBall(Key key, MEEventType kick, MEEventType orKick)
    {
        float before = watched.Game.Time;
        driver.Wait(1);
        Assert.False(HasKicked(), "he kicks without being asked");
        driver.Hold(key, 0.2);
        for (int i = 0; i < 180 && !HasKicked(); i++)
            driver.Step();
        Assert.True(HasKicked(), "the key has no effect");

        bool HasKicked() => watched.Film.Deeds.Exists(deed => (deed.Type == kick || deed.Type == orKick)
            && deed.Time > before && deed.Time <= watched.Game.Time && IsHome(deed));
    }

    [Theory]
    [InlineData(Key.W, 0, 1)]
    [InlineData(Key.S, 0, -1)]
    [InlineData(Key.D, 1, 0)]
    [InlineData(Key.A, -1, 0)]
    public void TheManOnTheBallRunsWhereTheKeyPoints(Key key, int right, int away)
    {
        cPlayer runner = watched.Steering.Steered!;
        int index = watched.Game.Match.persons.IndexOf(runner);
        // To turn round takes a while.
        driver.Hold(key, 1.8);
        Vector3 from = watched.Frame.People[index].Place;
        driver.Hold(key, 0.6);
        Vector3 way = watched.Frame.People[index].Place - from;
        Assert.True(way.X * right + way.Z * away > 1, $"he ran {way}");
    }

    [Fact]
    public void AnotherDefenderIsTakenByKey()
    {
        while (!OpponentsPlay())
            driver.Step();
        cPlayer? before = watched.Steering.Steered;
        driver.Press(Key.I);
        Assert.NotSame(before, watched.Steering.Steered);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheBallIsTackledForByKeyOnly(bool presses)
    {
        for (int frame = 0; frame < 60 * 150 && !HasTackled(); frame++)
        {
            Vector3 way = OpponentsPlay() && watched.Steering.Steered is { } defender
                ? watched.Frame.Ball - watched.Frame.People[watched.Game.Match.persons.IndexOf(defender)].Place : default;
            Hold(Key.D, way.X > 0.5f);
            Hold(Key.A, way.X < -0.5f);
            Hold(Key.W, way.Z > 0.5f);
            Hold(Key.S, way.Z < -0.5f);
            Hold(Key.L, presses && way != default && way.Length() < 3);
            driver.Step();
        }
        Assert.Equal(presses, HasTackled());

        bool HasTackled() =>
            watched.Film.Deeds.Exists(deed => deed.Type == MEEventType.Tackle && deed.Time <= watched.Game.Time && IsHome(deed));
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
            cMatch match = watched.Game.Match;
            bool isOnBall = match is { engineStateVal: engineStates.PLAYER_IN_CONTROL, teamVal: TeamID.HOME }
                && watched.Steering.HasBall
                && watched.Steering.Steered?.playerNum == match.playerOnBall;
            since = isOnBall ? since + 1 : 0;
        }
    }

    private static void Hold(Key key, bool isHeld)
    {
        if (Input.IsHeld(key) != isHeld)
            Input.Feed(new InputEvent(isHeld ? InputKind.KeyDown : InputKind.KeyUp, Code: (int)key));
    }

    private bool OpponentsPlay() =>
        watched.Game.Match is { engineStateVal: engineStates.PLAYER_IN_CONTROL, teamVal: TeamID.AWAY }
            && !watched.Steering.HasBall;

    private bool IsHome(MatchFilm.Deed deed) =>
        watched.Game.Match.persons.Find(person => person.Id.Equals(deed.Person)) is cPlayer { team.homeAway: TeamID.HOME };
}
