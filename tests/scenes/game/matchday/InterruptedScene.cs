/*
 * Breaks matches off in several ways and checks that the club's account and menus recover. First
 * the player leaves, then the opponent is called off at two stages of loading, and then the server
 * is stopped during two matches and started again. The steps run in order, because the server
 * stopped in one is brought back in the next. A reward is recognised by the cash rising above the
 * amount noted before the match was played.
 */
using Platform;
using Zavo;

namespace Desktop;

/// <summary>Matches that don't end as they should: one is left early, after the other the server is gone.</summary>
public sealed class InterruptedScene : ClubScene
{
    private long cash;

    public InterruptedScene()
    {
        Step("leave a match early", driver =>
        {
            // Past the lessons that follow a first match.
            ComeBack(driver, static account => account.Club.TotalDraws = 2);
            string opponent = driver.Read("Team2");
            BeginMatch(driver);
            driver.Press("Leave");
            driver.Wait(0.5);
            driver.Press("LeaveMatch");
            WaitForLanding(driver);
            driver.Expect(driver.Read("Team2") == opponent, "the same opponent waits");
        });
        // Called off once while the loading screen is up and once when the match scene is already
        // current, as loading is then at different stages.
        Step("the opponent goes before the match has been loaded", static driver =>
        {
            CallOff(driver, static () => ME.MatchLoadingController.IsShown);
            CallOff(driver, static () => ZavoController.Instance.IsMatchScene());
        });
        Step("play him while the server is gone", driver =>
        {
            BeginMatch(driver);
            // Noted before the match is played, so that a later rise can only come after this
            // point.
            cash = ZavoController.Zavoaccount.ZavoCash;
            StopServer();
            PlayToTheEnd(driver);
            driver.Wait(6);
            driver.Expect(driver.Sees(Translation.GetText("match-result-kept")), "the player is told");
        });
        Step("have the server back, which at first makes a mistake", driver =>
        {
            bool hasFailed = false;
            // Exchange returns the old value: the first ZavoMatchEnd gets false and is made to
            // fail, later ones get true and pass. Other paths never touch the flag.
            StartServer(path => path == "ZavoMatchEnd" && !Interlocked.Exchange(ref hasFailed, true));
            SeeRewards(driver);
            driver.Press("Primary");
            WaitForLanding(driver);
            WaitFor(driver, () => ZavoController.Zavoaccount.ZavoCash > cash);
        });
        Step("go on before the server has the next result", driver =>
        {
            BeginMatch(driver);
            cash = ZavoController.Zavoaccount.ZavoCash;
            StopServer();
            PlayToTheEnd(driver);
            WaitFor(driver, () => driver.Sees("ToMenu"));
            driver.Press("ToMenu");
            WaitFor(driver, () => UIController.CurrentScreen == UIConstants.Screen.Landing);
            // The report may be answered before the next echo is, so the connection still counts as lost.
            WaitFor(driver, () => !ZavoController.Instance.InternetHandler.pingSentResult);
            StartServer("Echo");
            WaitFor(driver, () => ZavoController.Zavoaccount.ZavoCash > cash);
        });
    }

    /// <summary>As a host would have it called off.</summary>
    private static void CallOff(Driver driver, Func<bool> isTime)
    {
        GoToLineUp(driver);
        driver.Press("PlayMatchBtn");
        WaitForFrame(driver, isTime);
        OfflineMatchLoader.GiveUpOnlineMatch(Translation.GetText("online-opponent-gone"));
        WaitForLanding(driver);
        driver.Expect(driver.Sees(Translation.GetText("online-opponent-gone")), "the player is told");
        // Loading was under way when the match was given up; the wait gives a late finish the
        // chance to bring the match up after all.
        driver.Wait(3);
        driver.Expect(!driver.Sees("MatchLoadingScreen") && !ZavoController.Instance.IsMatchScene(), "the menus stay");
        driver.Press("GoOn");
        driver.Wait(0.5);
        driver.Expect(driver.Sees("LocalMatchIPInputModal"), "another opponent can be looked for");
        // Leaves the dialog, so that the next call can start from the menus again.
        GoBack(driver);
    }
}
