using Platform;
using Zavo;

namespace Desktop;

/// <summary>From an empty folder to the first match's pack, with the game begun anew after every step.</summary>
public sealed class NewcomerScene : ClubScene
{
    private long cashBefore;

    public NewcomerScene() : base(isFoundedAtOnce: false)
    {
        Step("be welcomed, also a second time", static driver =>
        {
            WaitFor(driver, () => driver.Sees("TermsAndConditionsModal"));
            ExpectToGoOnAt(driver, GameStatePending.NewUser, 0, "TermsAndConditionsModal");
        });
        Step("read the terms", static driver => Press(driver, "TermsButton"));
        Step("accept them", static driver =>
        {
            Press(driver, "ClosePage");
            AcceptTerms(driver);
            ExpectToGoOnAt(driver, GameStatePending.NewUser, 1, "CreateButton");
        });
        Step("found a club with the third bundle", static driver =>
        {
            driver.Press("InputField");
            driver.Type("Harbour Town");
            Press(driver, "Bundle2", "CreateButton");
            SkipToSummary(driver);
        });
        Step("collect its players", static driver =>
        {
            driver.Press("CollectButton");
            ExpectToGoOnAt(driver, GameStatePending.NewUser, 2, "PlayMatchBtn");
            driver.Expect(Club.Club is { BadgeID: 5, BannerID: 44, Kit.HomeID: 54 }, "it wears the bundle");
            driver.Expect(Club.Tactics.lineUp.All(Club.HasPlayer), "its line-up is full");
        });
        Step("play the first match", driver =>
        {
            cashBefore = Club.ZavoCash;
            BeginMatch(driver);
            PlayToTheEnd(driver);
            SeeRewards(driver);
        });
        Step("go on with its reward", driver =>
        {
            long reward = ZavoController.Instance.PostMatchController!.PostMatchRewards.ResultRewards!.cashAmount;
            driver.Press("Primary");
            WaitForLanding(driver);
            driver.Expect(Club.ZavoCash == cashBefore + reward, "it has come once");
            ExpectSameAsServer(driver);
            ExpectToGoOnAt(driver, GameStatePending.FirstMatchCompleted, 0, "PlayMatchBtn");
            driver.Expect(Club.Packs.Any(static pack => pack.Key.Contains("#Match") && pack.Value == 1), "a pack waits");
        });
        Step("end the game on the second match's result", static driver =>
        {
            BeginMatch(driver);
            PlayToTheEnd(driver);
            SeeRewards(driver);
            ExpectSameAsServer(driver);
            ExpectToGoOnAt(driver, GameStatePending.ReturningUser, 0, "PlayMatchBtn");
        });
        Step("come back when the season has ended", static driver =>
        {
            int cards = Club.Players.Count;
            LetTimePass(TimeSpan.FromDays(29));
            Restart(driver);
            driver.Wait(0.5);
            if (driver.Sees("EndOfSeasonModal"))
                driver.Press("CloseButton");
            SkipToSummary(driver);
            driver.Press("CollectButton");
            ExpectToGoOnAt(driver, GameStatePending.ReturningUser, 0, "PlayMatchBtn");
            driver.Expect(Club.Players.Count > cards, "its pack has brought players");
        });
    }

    private static ZavoAccount Club => ZavoController.Zavoaccount;

    private static void ExpectToGoOnAt(Driver driver, GameStatePending state, int step, string shown)
    {
        Restart(driver);
        WaitFor(driver, () => driver.Sees(shown));
        WaitUntilSaved(driver);
        Server.GameStage stage = Stored().GameStage;
        driver.Expect((stage.State, stage.StateStep) == ((int)state, step),
            $"the game is at {state} {step}, not {stage.State} {stage.StateStep}");
        ExpectSameAsServer(driver);
    }

    private static void ExpectSameAsServer(Driver driver)
    {
        Server.Account stored = Stored();
        driver.Expect(
            (Club.ZavoCash, Club.ZavoCredits, Club.battlePassData.XP) == (stored.Cash, stored.Credits, stored.SeasonPass.XP),
            "money and points are the server's");
    }
}
