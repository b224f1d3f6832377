/*
 * Plays one league match from the landing page to its reward and checks that the club has moved
 * on. The first step notes cash, opponent and games left, and the last compares them with what the
 * landing page then shows, so the steps depend on their order.
 */
using Platform;
using Zavo;

namespace Desktop;

/// <summary>From the landing page into a match of the club, and back with its reward.</summary>
public sealed class LeagueShowcase : ClubShowcase
{
    private long cash;
    private string opponent = "", gamesLeft = "";

    public LeagueShowcase()
    {
        Step("go to the match", driver =>
        {
            (cash, opponent, gamesLeft) = (ZavoController.Zavoaccount.ZavoCash, driver.Read("Team2"), driver.Read("GamesLeft"));
            // The notes above have to be taken first, while the landing page still shows them.
            BeginMatch(driver);
            driver.Expect(driver.Read("Away") == opponent, "the announced opponent has come");
        });
        Step("play", driver =>
        {
            driver.Press(Key.J);
            driver.Press(Key.D, times: 20);
            driver.Wait(5);
            driver.Expect(driver.Read("Clock") != "00:00", "the clock runs");
        });
        Step("let the computer play to the end", PlayToTheEnd);
        Step("see the reward", driver => WaitFor(driver, () => driver.Sees("Cash")));
        Step("go on", driver =>
        {
            driver.Press("Continue");
            WaitForLanding(driver);
            WaitFor(driver, () => driver.Read("GamesLeft") != gamesLeft);
            // Both the count and the money have to change before the opponent is compared.
            WaitFor(driver, () => ZavoController.Zavoaccount.ZavoCash > cash);
            driver.Expect(driver.Read("Team2") != opponent, "another opponent is next");
        });
    }
}
