namespace Engine.Tests.Scene;

public class MatchReportTests
{
    [Fact]
    public void A_goal_of_a_short_match_is_booked_in_the_minute_of_a_long_one()
    {
        for (int seed = 1; seed < 20; seed++)
        {
            FixtureInformation fixture = FixtureMaker.Make(seed);
            var game = new HeadlessMatch(fixture);
            float? scored = null;
            while (!game.IsOver)
            {
                game.Step(1 / 30f);
                if (scored == null && game.Match.homeScore + game.Match.awayScore > 0)
                    scored = game.Match.clockTime * 90 / 180;
            }
            if (scored is not > 10)
                continue;

            MatchdayFixture booked = MatchdayHelpers.ProcessMatchStats(fixture, game.Stats);
            int first = booked.homeTeam.goals.Concat(booked.awayTeam.goals).Min(goal => goal.time);
            Assert.InRange(first, scored.Value - 1, scored.Value + 2);
            Assert.InRange(MatchReport.Of(game.Match, fixture, game.Tally).Goals[0].Minute, scored.Value - 1, scored.Value + 2);
            return;
        }
        Assert.Fail("No match had a goal.");
    }

    [Fact]
    public void Possession_is_the_share_of_the_time_on_the_ball()
    {
        FixtureInformation fixture = FixtureMaker.Make(1);
        var game = new HeadlessMatch(fixture);
        game.Stats.updatePossession(TeamID.HOME, 55);
        game.Stats.updatePossession(TeamID.AWAY, 45);

        MatchReport report = MatchReport.Of(game.Match, fixture, game.Tally);

        Assert.Equal((55, 45), (report.HomeSide.Possession, report.AwaySide.Possession));
    }
}
