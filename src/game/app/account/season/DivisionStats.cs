/*
 * Sums a club's season outcomes over its divisions and finds records in its past matches. The
 * dictionary is copied on construction, so entries added to the source later are not counted,
 * while fixtures are passed in with each call.
 */
namespace Zavo;

/// <summary>The totals over all seasons of a club.</summary>
public sealed class DivisionStats(IReadOnlyDictionary<int, DivisionHistory> history)
{
    private const int TopDivision = ZavoConstants.NumberOfDivisions - 1;

    private readonly Dictionary<int, DivisionHistory> history = history.ToDictionary();

    public int GetUserNumberOfTitles() => history.Values.Sum(static division => division.Champions);

    public int GetNumberOfRelegations() => history.Values.Sum(static division => division.Relegations);

    /// <summary>A title below the top division is a promotion too.</summary>
    public int GetNumberOfPromotions() =>
        history.Sum(static entry => entry.Value.Promotions + (entry.Key == TopDivision ? 0 : entry.Value.Champions));

    /// <summary>
    /// Taken from the number of entries, not their keys: three entries give id 2. This relies on
    /// the history covering the divisions from 0 up without gaps.
    /// </summary>
    public int GetUserHighestDivision() => Math.Max(0, history.Count - 1);

    public int GetTotalGoalsScored(PastFixture[] fixtures) => fixtures.Sum(static fixture => fixture.goalsScored);

    public string GetBiggestWin(PastFixture[] fixtures) =>
        WidestMargin(fixtures, static fixture => (fixture.goalsScored, fixture.goalsConceded));

    /// <summary>
    /// The pair is swapped, so a 1-4 defeat reads "4-1".
    /// </summary>
    public string GetBiggestLoss(PastFixture[] fixtures) =>
        WidestMargin(fixtures, static fixture => (fixture.goalsConceded, fixture.goalsScored));

    /// <summary>
    /// DefaultIfEmpty supplies 0-0, since MaxBy would throw on an empty list of pairs. Among equal
    /// margins the earliest fixture wins.
    /// </summary>
    private static string WidestMargin(PastFixture[] fixtures, Func<PastFixture, (int Winner, int Loser)> goals)
    {
        (int winner, int loser) = fixtures.Select(goals).DefaultIfEmpty().MaxBy(static score => score.Winner - score.Loser);
        // Without a positive margin, as when there are only draws or no fixtures, a dash is shown.
        return winner > loser ? $"{winner}-{loser}" : "-";
    }
}
