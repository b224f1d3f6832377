using Xunit.Abstractions;

namespace Server.Tests;

public class PaceTests(ITestOutputHelper output)
{
    /// <summary>The limits are wide, for packs are drawn by chance; the table is what a designer tunes by.</summary>
    [Theory]
    [InlineData(3, 10, 20)]
    [InlineData(12, 3, 8)]
    public void The_first_promotion_comes_at_once_and_the_top_only_after_weeks(
        int matchesPerDay, int promotedByDay, int notAtTheTopOnDay)
    {
        using var career = new Career(seed: 1);
        Account account = career.Account;
        Assert.InRange(career.Rating, 50, 62);

        output.WriteLine("| day | division | eleven | club level | cash | gems | club value | pass | W-D-L |");
        for (int day = 1; day <= 30; day++)
        {
            career.LiveDay(matchesPerDay);
            output.WriteLine(
                $"| {day} | {10 - account.Division.DivisionID} | {career.Rating:0} | {account.ClubLevel} | {account.Cash} " +
                $"| {account.Credits} | {account.ClubValue} | {account.SeasonPass.Level} " +
                $"| {account.Club.TotalWins}-{account.Club.TotalDraws}-{account.Club.TotalLosses} |");

            if (day == promotedByDay)
                Assert.Contains(account.DivisionHistory.Values, history => history.Promotions + history.Champions > 0);
            if (day == notAtTheTopOnDay)
                Assert.True(account.Division.DivisionID < Division.Top && career.Rating < 84);
        }

        Assert.InRange(account.Division.DivisionID, 2, Division.Top);
    }
}
