using Platform;
using Zavo;
using Screen = Zavo.UIConstants.Screen;

namespace Desktop;

/// <summary>The server goes away under each page, for a moment or for long.</summary>
public sealed class OutageScene : ClubScene
{
    private Player sold = null!;

    public OutageScene()
    {
        Step("ask for the leaderboard while the server is gone", static driver =>
        {
            StopServer();
            driver.Press("Leaderboards");
            WaitForToast(driver, "qev-something-went-wrong");
            driver.Expect(ModalController.Instance.ModalCount == 0 && !driver.Sees("LoadSpinnerModal"), "the page is as it was");
        });
        Step("leave it away until the game notices", static driver =>
        {
            WaitFor(driver, () => driver.Sees("ReconnectionModal"));
            driver.Expect(Connection is { failedPingCount: 5, lastConnection: ConnectionType.NoConnection },
                "five echoes went unanswered");
            driver.Expect(driver.Sees("WifiIcon"), "the sign says so");
        });
        Step("wait four seconds more", static driver =>
        {
            driver.Wait(2.8);
            driver.Expect(!driver.Sees("RetryBtn"), "the game still looks by itself");
            driver.Wait(0.8);
            driver.Expect(driver.Sees("RetryBtn") && !driver.Sees("ReconnectionModal"), "another try is offered");
        });
        Step("try too early", static driver =>
        {
            driver.Press("RetryBtn");
            WaitForToast(driver, "qev-no-internet");
        });
        Step("try when it is back", static driver =>
        {
            StartServer();
            WaitFor(driver, () => Connection.isInternetAvailable);
            driver.Press("RetryBtn");
            WaitForLanding(driver);
        });
        Step("ask about an opponent while the server fails", static driver =>
        {
            FailAt("RetrievePlayerData");
            foreach (int player in Account.nextOpponent!.playerIDs)
                StaticData.PlayerDataDict.Remove(player);
            UIController.Instance.ReloadScreen(Screen.Landing);
            WaitForToast(driver, "qev-something-went-wrong");
            driver.Expect(OpponentsRating(driver) == "", "his rating is unknown");
        });
        Step("come back to the page: it is there", static driver =>
        {
            FailAt();
            UIController.Instance.ReloadScreen(Screen.Landing);
            WaitFor(driver, () => OpponentsRating(driver) != "");
        });
        Step("the same button works", static driver =>
        {
            driver.Press("Leaderboards");
            WaitFor(driver, () => ModalController.Instance.ModalCount == 1);
            GoBack(driver);
        });
        Step("change a setting while the server is gone", static driver =>
        {
            Press(driver, "SettingsButton", "Data");
            StopServer();
            driver.Press("on");
            WaitForToast(driver, "qev-something-went-wrong");
        });
        Step("come back to the same setting", driver =>
        {
            bool chosen = Account.AcceptTargetedAds;
            driver.Expect(Stored().TargetedAds != chosen, "the server doesn't know it yet");
            StartServer();
            ComeBack(driver);
            WaitFor(driver, () => Stored().TargetedAds == chosen);
            driver.Expect(Account.AcceptTargetedAds == chosen, "the choice holds");
        });
        Step("look for a kind of card that the club lacks", static driver =>
        {
            Press(driver, "PlayMatchBtn", "ViewSquadButton", "Gold");
            driver.Expect(driver.Sees("Nobody"), "the squad says that there is none");
        });
        Step("sell a player while the server is gone", driver =>
        {
            Press(driver, "Gold");
            sold = Account.GetNoneLineupPlayers().First(static card => !card.PlayerData.PlayerIsGoalKeeper());
            Press(driver, $"Player{sold.PlayerID}", "ReleasePlayerBtn");
            StopServer();
            driver.Press("ConfirmButton");
            WaitForToast(driver, "qev-something-went-wrong");
            driver.Expect(Account.HasPlayer(sold.PlayerID), "he is still in the club");
        });
        Step("go to the match when it is back, but failing: home again", static driver =>
        {
            while (ModalController.Instance.ModalCount > 0)
                GoBack(driver);
            StartServer(failsAt: "ZavoPreMatch");
            Press(driver, "PlayMatchBtn");
            WaitForToast(driver, "qev-something-went-wrong");
            driver.Expect(UIController.CurrentScreen == Screen.Landing, "the landing page is back");
        });
        Step("go again when it is well", static driver =>
        {
            FailAt();
            BeginMatch(driver);
        });
        Step("play it, and have its result refused", static driver =>
        {
            FailAt("ZavoMatchEnd");
            PlayToTheEnd(driver);
            WaitFor(driver, () => driver.Sees(Translation.GetText("match-result-refused")));
        });
        Step("come home to no opponent", static driver =>
        {
            driver.Press("ToMenu");
            WaitForLanding(driver);
            Account.nextOpponent = null;
            UIController.Instance.ReloadScreen(Screen.Landing);
            driver.Step();
            driver.Expect(driver.Sees("Missing"), "the page says so");
        });
        Step("look at an empty line-up", static driver =>
        {
            Array.Fill(Account.Tactics.lineUp, -1);
            Press(driver, "PlayMatchBtn");
            driver.Expect(driver.Sees(Translation.GetText("zavo-empty-slot")), "blank cards keep the places");
        });
    }

    private static ZavoAccount Account => ZavoController.Zavoaccount;

    private static string OpponentsRating(Driver driver) => ((Text)In(driver, "Team2", "Rating")).Value;

    private static InternetHandler Connection => ZavoController.Instance.InternetHandler;
}
