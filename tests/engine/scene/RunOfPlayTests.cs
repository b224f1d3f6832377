namespace Engine.Tests.Scene;

public class RunOfPlayTests
{
    /// <summary>
    /// Hashes tell that a match has changed, not that it has got worse. These ranges let tuning pass, but no keeper who saves
    /// nearly everything.
    /// </summary>
    [Fact]
    public void Matches_have_as_many_goals_as_one_expects()
    {
        const int matches = 60;
        (int goals, int goalless, int onTarget) = (0, 0, 0);
        for (int seed = 700001; seed < 700001 + matches; seed++)
        {
            FixtureInformation fixture = FixtureMaker.Make(seed);
            var game = new HeadlessMatch(fixture);
            game.Play();
            MatchReport report = MatchReport.Of(game.Match, fixture, game.Tally);
            goals += report.Home + report.Away;
            goalless += report.Home + report.Away == 0 ? 1 : 0;
            onTarget += report.HomeSide.OnTarget + report.AwaySide.OnTarget;
        }
        Assert.InRange((double)goals / matches, 1.6, 2.8);
        Assert.InRange((double)goalless / matches, 0, 0.22);
        Assert.InRange((double)goals / onTarget, 0.31, 0.55);
    }
}
