using ME;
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
            Begin(driver);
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
            driver.Expect(ZavoController.Zavoaccount.ZavoCash > cash, "the reward is there");
            driver.Expect(driver.Read("Team2") != opponent, "another opponent is next");
            opponent = driver.Read("Team2");
        });
        Step("leave the next match early", driver =>
        {
            Begin(driver);
            driver.Press("Leave");
            driver.Wait(0.5);
            driver.Press("LeaveMatch");
            WaitForLanding(driver);
            driver.Expect(driver.Read("Team2") == opponent, "the same opponent waits");
        });
        Step("play him while the server is gone", driver =>
        {
            Begin(driver);
            cash = ZavoController.Zavoaccount.ZavoCash;
            StopServer();
            PlayToTheEnd(driver);
            driver.Wait(4);
            driver.Expect(driver.Sees(Translation.GetText("match-result-kept")), "the player is told");
        });
        Step("have the server back", driver =>
        {
            StartServer();
            WaitFor(driver, () => driver.Sees("Cash"));
            driver.Press("Continue");
            WaitForLanding(driver);
            driver.Expect(ZavoController.Zavoaccount.ZavoCash > cash, "the reward is there");
        });
    }

    private static void Begin(Driver driver)
    {
        OfflineMatchLoader.instance.Minutes = 0.5f;
        driver.Press("PlayButton");
        driver.Wait(1);
        driver.Press("PlayButton");
        WaitFor(driver, () => driver.Sees("Opponent"));
        WaitFor(driver, () => driver.Sees("Scoreboard"));
    }

    private static void PlayToTheEnd(Driver driver)
    {
        driver.Press("Play");
        Scenes.FindFirst<WatchedMatch>()!.Speed = 10;
        WaitFor(driver, () => driver.Sees("Result"), seconds: 120);
    }
}
