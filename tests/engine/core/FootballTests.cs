namespace Engine.Tests.Core;

/// <summary>Whole matches of two computer sides: the figures must be those of football.</summary>
public class FootballTests
{
    [Fact, Trait("Category", "Slow")]
    public void A_series_of_matches_has_the_figures_of_football()
    {
        IReadOnlyList<MatchReport> reports = MatchSeries.Reports;
        int Sum(Func<MatchReport.SideFigures, int> figure) =>
            reports.Sum(report => figure(report.HomeSide) + figure(report.AwaySide));

        Assert.InRange(Sum(side => side.PassesArrived) / (float)Sum(side => side.Passes), 0.7f, 0.93f);
        // Over 220 matches it is 0.82; sixty of them stray from that by 0.04.
        Assert.InRange(Sum(side => side.OnTarget) / (float)Sum(side => side.Shots), 0.5f, 0.9f);
        Assert.InRange(reports.Average(report => report.Home + report.Away), 1, 4);
        Assert.All(reports[0].Restarts.Keys.Where(restart => restart != "Penalties"),
            restart => Assert.True(reports.Sum(report => report.Restarts[restart]) > 0, restart));
    }

    [Theory, Trait("Category", "Slow")]
    [InlineData(8)]
    [InlineData(29)]
    [InlineData(73)]
    [InlineData(137)]
    [InlineData(161)]
    public void A_spectator_sees_nothing_that_he_would_not_believe(int seed)
    {
        Assert.Empty(MatchObserver.Watch(new HeadlessMatch(FixtureMaker.Make(seed))));
    }
}
