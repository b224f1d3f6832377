namespace Zavo.Tests;

public sealed class ScheduleTests
{
    [Theory]
    [InlineData(1, new[] { 4 })]
    [InlineData(2, new[] { 2, 4, 5, 8, 10, 12, 14, 16, 18, 20, 22, 24 })]
    [InlineData(3, new[] { 10, 12 })]
    [InlineData(4, new[] { 8, 10 })]
    public void Everybody_meets_everybody_in_turn_at_home_and_away(int meetings, int[] sizes)
    {
        foreach (int teams in sizes)
        {
            int[][][] days = FixtureData.GetFixtureArray(teams, meetings);
            Assert.All(days, day => Assert.Equal(teams / 2 * 2, day.SelectMany(match => match).Distinct().Count()));
            var pairs = days.SelectMany(day => day).GroupBy(match => (match.Min(), match.Max())).ToList();
            Assert.Equal(teams * (teams - 1) / 2, pairs.Count);
            Assert.All(pairs, pair => Assert.Equal(
                Enumerable.Range(0, meetings).Select(meeting => pair.First()[meeting % 2]), pair.Select(match => match[0])));
        }
    }

    [Theory]
    [InlineData(4, 1, 2, "3v0 1v2")]
    [InlineData(5, 2, 6, "1v0 3v2")]
    [InlineData(8, 2, 2, "0v5 2v3 4v1 6v7")]
    [InlineData(8, 2, 4, "7v2 0v4 5v6 3v1")]
    [InlineData(8, 4, 28, "4v6 2v1 0v3 7v5")]
    [InlineData(10, 3, 19, "9v0 7v2 5v4 3v6 1v8")]
    [InlineData(20, 2, 3, "2v0 4v17 6v15 8v13 10v11 12v9 14v7 16v5 18v3 1v19")]
    [InlineData(22, 2, 2, "21v11 12v10 13v9 14v8 15v7 16v6 17v5 18v4 19v3 20v2 0v1")]
    [InlineData(22, 2, 22, "21v10 9v11 8v12 7v13 6v14 5v15 4v16 3v17 2v18 1v19 0v20")]
    [InlineData(24, 2, 23, "22v20 1v18 3v16 5v14 7v12 9v10 11v8 13v6 15v4 17v2 19v0 21v23")]
    public void A_matchday_has_its_order(int teams, int meetings, int day, string matches) => Assert.Equal(matches,
        string.Join(' ', FixtureData.GetFixtureArray(teams, meetings)[day - 1].Select(match => $"{match[0]}v{match[1]}")));

    [Theory]
    [InlineData(8, 1, 4, 1)]
    [InlineData(6, 2, 20, 2)]
    [InlineData(8, 3, 10, 3)]
    [InlineData(12, 4, 10, 4)]
    [InlineData(10, -1, 20, 2)]
    public void A_league_without_a_table_gets_another(int teams, int meetings, int otherTeams, int otherMeetings) =>
        Assert.Same(FixtureData.GetFixtureArray(otherTeams, otherMeetings), FixtureData.GetFixtureArray(teams, meetings));
}
