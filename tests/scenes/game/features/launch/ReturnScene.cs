/*
 * Checks that the game takes its state and its date from the server, whether it is started again
 * or left running over midnight. ComeBack starts it anew, after changing the stored account if
 * asked to, and LetTimePass moves the clock on. The match in the last steps is played across a
 * change of day, and its reward must survive the next start. The days passed and the money won add
 * up from step to step, so the order is fixed.
 */
using Zavo;

namespace Desktop;

/// <summary>A player who comes back finds what the server has kept, by the server's clock.</summary>
public sealed class ReturnScene : ClubScene
{
    public ReturnScene()
    {
        Step("come back richer", driver =>
        {
            // The sum is written to the server's account alone, so seeing it on the page proves
            // where it came from.
            ComeBack(driver, account => account.Cash = 123_456);
            driver.Expect(driver.Sees(Platform.Writing.Whole(123_456)) && driver.Sees("Harbour Town"),
                "money and name have come from the server");
        });
        Step("come back when it is a day later for the server alone", driver =>
        {
            // Read before the clock moves, as the text to compare with after the new start.
            string countdown = driver.Read("DaysRemaining");
            LetTimePass(TimeSpan.FromDays(1));
            ComeBack(driver);
            driver.Expect(driver.Read("DaysRemaining") != countdown, "the season's end is nearer");
            // Allows the game's clock to be up to an hour behind. One that had missed the day
            // would be about 24 hours behind and fail.
            driver.Expect(
                CustomerDataController.Instance.ServerTime > ServerTime.UtcDateTime.AddHours(-1), "the server's time counts");
            driver.Expect(driver.Read("Division") == Translation.WithNumber("zavo-division", 10),
                "the club plays in the lowest division");
            driver.Expect(Errors.Count == 0, $"the log has no error, not {string.Join(", ", Errors)}");
        });
        Step("let the machine sleep over midnight", driver =>
        {
            (int days, ShopLoader oldShop) = (LoggedInDays(), ZavoController.Instance.ShopLoader);
            LetTimePass(TimeSpan.FromDays(1));
            // A new ShopLoader object is the sign that the game has loaded again by itself;
            // nothing is pressed here. The old one is therefore noted before the clock moves.
            WaitForFrame(driver, () => ZavoController.Instance.ShopLoader != oldShop);
            WaitForLanding(driver);
            driver.Expect(LoggedInDays() == days + 1, "the new day's account has come");
            driver.Expect(Errors.Count == 0, $"the log has no error, not {string.Join(", ", Errors)}");
        });
        Step("play a match when yet another day has passed unnoticed", driver =>
        {
            long cash = ZavoController.Zavoaccount.ZavoCash;
            // At home any late answer would tell of the new day, and the game would fetch it.
            GoToLineUp(driver);
            LetTimePass(TimeSpan.FromDays(1));
            LeaveLineUpForMatch(driver);
            driver.ReachKickOff();
            PlayToTheEnd(driver);
            // The reward has to be booked although the day changed between the line-up and the
            // kick-off.
            WaitFor(driver, () => ZavoController.Zavoaccount.ZavoCash > cash);
        });
        Step("come back to its reward", driver =>
        {
            // This already includes the reward of the step before. The new start must load the
            // same sum, neither without it nor with it twice.
            long cash = ZavoController.Zavoaccount.ZavoCash;
            ComeBack(driver);
            driver.Expect(ZavoController.Zavoaccount.ZavoCash == cash, "the server has kept it");
        });
    }

    /// <summary>
    /// Asks the current account at each call, so that a call after a reload gives the new account's
    /// count.
    /// </summary>
    private static int LoggedInDays() => ZavoController.Zavoaccount.DailyLogin.LoggedInDays;
}
