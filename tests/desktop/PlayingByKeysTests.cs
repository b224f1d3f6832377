using Desktop;
using ME;
using ME.Data;
using Platform;

/// <summary>A person at the keyboard of a match. His side does nothing with the ball but what he says.</summary>
public sealed class PlayingByKeysTests : IDisposable
{
    private readonly Driver driver = Showing.Open(new MatchShowcase());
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
        System.Numerics.Vector3 from = watched.Frame.People[index].Place;
        driver.Hold(key, 0.6);
        System.Numerics.Vector3 way = watched.Frame.People[index].Place - from;
        Assert.True(way.X * right + way.Z * away > 1, $"he ran {way}");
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
            bool isOnBall = match is { engineStateVal: engineStates.PLAYER_IN_CONTROL, teamVal: TeamID.HOME } && watched.Steering.HasBall
                && watched.Steering.Steered?.playerNum == match.playerOnBall;
            since = isOnBall ? since + 1 : 0;
        }
    }

    private bool IsHome(MatchFilm.Deed deed) =>
        watched.Game.Match.persons.Find(person => person.Id.Equals(deed.Person)) is cPlayer { team.homeAway: TeamID.HOME };
}
