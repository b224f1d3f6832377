namespace Engine.Tests.Scene;

public class SteeringTests
{
    [Fact]
    public void A_person_passes_and_shoots_when_he_says_so()
    {
        var game = new HeadlessMatch(FixtureMaker.Make(5));
        var film = new MatchFilm(game);
        var steering = new SideSteering();
        steering.TakeOver();
        var ahead = new v3d(game.Match.HomeTeam.goalDirection, 0, 0);

        WaitForBall(game, steering);
        Assert.DoesNotContain(film.Deeds, deed => IsKick(deed) && deed.Time > game.Time - 1);
        steering.PassAlong(ahead, 0.3f);
        Assert.True(Happens(game, film, MEEventType.Pass) || Happens(game, film, MEEventType.PassSpace));

        WaitForBall(game, steering);
        steering.Shoot(ahead, 0.5f);
        Assert.True(Happens(game, film, MEEventType.Shot));
        film.Stop();

        bool IsKick(MatchFilm.Deed deed) => deed.Type is MEEventType.Pass or MEEventType.Shot && IsHome(deed);
    }

    [Fact]
    public void The_film_shows_an_earlier_moment_as_it_was()
    {
        var game = new HeadlessMatch(FixtureMaker.Make(5));
        var film = new MatchFilm(game);
        Vector3 ballThen = default;
        for (int frame = 1; frame <= 40 * 20; frame++)
        {
            game.Step(0.05f);
            MatchFilm.Frame shown = film.Shoot();
            if (frame == 12 * 20)
                ballThen = shown.Ball;
        }
        film.Stop();
        Assert.True(Vector3.Distance(ballThen, film.At(12).Ball) < 0.3f);
        Assert.True(Vector3.Distance(ballThen, film.At(40).Ball) > 1);
    }

    private static bool IsHome(MatchFilm.Deed deed) =>
        cMatch.instance.persons.Find(person => person.Id.Equals(deed.Person)) is cPlayer { team.homeAway: TeamID.HOME };

    private static void WaitForBall(HeadlessMatch game, SideSteering steering)
    {
        float since = 0;
        while (since < 1 && game.Time < 200)
        {
            game.Step(1 / 30f);
            bool isOnBall = game.Match is { engineStateVal: engineStates.PLAYER_IN_CONTROL, teamVal: TeamID.HOME }
                && steering.HasBall;
            since = isOnBall ? since + 1 / 30f : 0;
        }
    }

    private static bool Happens(HeadlessMatch game, MatchFilm film, MEEventType type)
    {
        float asked = game.Time;
        while (game.Time < asked + 3)
            game.Step(1 / 30f);
        return film.Deeds.Exists(
            deed => deed.Type == type && deed.Time >= asked - 0.05f && deed.Time <= game.Time && IsHome(deed));
    }
}
