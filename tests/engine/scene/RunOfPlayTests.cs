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
        IReadOnlyList<MatchReport> reports = MatchSeries.Reports;
        int goals = reports.Sum(static report => report.Home + report.Away);
        int onTarget = reports.Sum(static report => report.HomeSide.OnTarget + report.AwaySide.OnTarget);
        Assert.InRange((double)goals / reports.Count, 1.6, 2.8);
        Assert.InRange(reports.Average(static report => report.Home + report.Away == 0 ? 1 : 0), 0, 0.22);
        Assert.InRange((double)goals / onTarget, 0.31, 0.55);
    }
}
