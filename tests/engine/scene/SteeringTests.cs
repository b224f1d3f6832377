namespace Engine.Tests.Scene;

public class SteeringTests
{
    [Fact]
    public void A_person_passes_and_shoots_when_he_says_so()
    {
        var game = new HeadlessMatch(FixtureMaker.Make(5));
        var log = new DeedLog();
        var steering = new SideSteering();
        steering.TakeOver();
        var ahead = new v3d(game.Match.HomeTeam.goalDirection, 0, 0);

        WaitForBall(game, steering);
        Assert.DoesNotContain(log.Deeds, deed => IsKick(deed) && deed.Time > game.Time - 1);
        steering.PassAlong(ahead, 0.3f);
        Assert.True(Happens(game, log, MEEventType.Pass) || Happens(game, log, MEEventType.PassSpace));

        WaitForBall(game, steering);
        steering.Shoot(ahead, 0.5f);
        Assert.True(Happens(game, log, MEEventType.Shot));
        log.Stop();

        bool IsKick(DeedLog.Deed deed) => deed.Type is MEEventType.Pass or MEEventType.Shot && IsHome(deed);
    }

    private static bool IsHome(DeedLog.Deed deed) =>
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

    private static bool Happens(HeadlessMatch game, DeedLog log, MEEventType type)
    {
        float asked = game.Time;
        while (game.Time < asked + 3)
            game.Step(1 / 30f);
        return log.Deeds.Exists(
            deed => deed.Type == type && deed.Time >= asked - 0.05f && deed.Time <= game.Time && IsHome(deed));
    }
}
