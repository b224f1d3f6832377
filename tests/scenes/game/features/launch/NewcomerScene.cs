/*
 * Leads a new user from the terms through founding, first pack, first match and first upgrade to
 * free play, then through a second match and the end of a season. After most stages ExpectToGoOnAt
 * restarts the game and compares the stage, the page and the money with what the server has
 * stored. ExpectLoan covers the upgrade lesson, where the game shows a level and sums that differ
 * from the server's. The steps build on one another and must run in order; cashBefore carries a
 * sum from one of them to a later one.
 */
using ME;
using Platform;
using Zavo;

namespace Desktop;

/// <summary>From an empty folder through all tutorials to free play, with the game begun anew after every step.</summary>
public sealed class NewcomerScene : ClubScene
{
    /// <summary>
    /// Set just before the first match is asked for and read when its reward has come, so the steps
    /// that use it can't be static.
    /// </summary>
    private long cashBefore;

    public NewcomerScene() : base(isFoundedAtOnce: false)
    {
        Step("be welcomed, also a second time", static driver =>
        {
            // Another club was led through its lessons here, by an earlier version.
            Settings.Set(ClubLevelStartOnboardingFlowStep.CompletedSetting, 1);
            WaitFor(driver, () => driver.Sees("TermsAndConditionsModal"));
            // The restart within this call is the second time: with the terms not yet accepted,
            // the stage must still be 0 and the terms must be shown again.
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
            // The bundles are counted from 0, so Bundle2 is the third. Its badge 5, banner 44 and
            // home kit 54 are looked for once the first pack is collected.
            Press(driver, "Bundle2", "CreateButton");
            WaitForFrame(driver, () => driver.Sees("Clues"));
        });
        Step("end the game over its first pack; it is opened again", static driver =>
        {
            // The club is founded, but the stage stays at 1 until the pack is collected. That is
            // why a restart leads back to the pack and not past it.
            ExpectToGoOnAt(driver, GameStatePending.NewUser, 1, "Clues");
            SkipToSummary(driver);
        });
        Step("collect its players", static driver =>
        {
            driver.Press("CollectButton");
            ExpectToGoOnAt(driver, GameStatePending.NewUser, 2, "PlayMatchBtn");
            driver.Expect(Club.Club is { BadgeID: 5, BannerID: 44, Kit.HomeID: 54 }, "it wears the bundle");
            // Each place in the line-up must name a player the club owns, so a place that is empty
            // or names a stranger fails here.
            driver.Expect(Club.Tactics.lineUp.All(Club.HasPlayer), "its line-up is full");
        });
        Step("be told of the play button right beside it", static driver =>
        {
            driver.Wait(0.1);
            Rect words = driver.Find("TutorialModalPopUp").AreaOnCanvas, button = driver.Find("PlayMatchBtn").AreaOnCanvas;
            // Two conditions, both in canvas units: the words may not cover the button, and the
            // gap between them must be under 48.
            driver.Expect(!words.Meets(button) && words.Away(button) < 48, $"{words} is beside {button}");
        });
        Step("press it at once, in vain", static driver =>
        {
            Press(driver, "PlayMatchBtnTutorial");
            // The page number must still begin with 1, which shows that the press neither began a
            // match nor turned the page.
            driver.Expect(driver.Read("PageNumber").StartsWith("1/"), "a match comes only after the tour");
        });
        // The text serves just as the step's title; the press is the same four times. With the one
        // in the next step, that makes five before the play button is offered.
        foreach (string shown in (string[])["the player", "the money", "the league", "the division's marks"])
            Step($"read on, about {shown}", static driver => Press(driver, "NextButton"));
        Step("find no way but the play button", static driver =>
        {
            Press(driver, "NextButton");
            WaitFor(driver, () => driver.Sees("PlayMatchBtnTutorial"));
            GoBack(driver);
            // Asks which widget lies topmost at the centre of the shop button. It must be the
            // tutorial's Background, which catches the press in place of the button below.
            Widget? overShop = InterfaceHost.WidgetAt(driver.Find("Shop").AreaOnCanvas.Centre);
            driver.Expect(!driver.Sees("NextButton") && overShop?.Name == "Background", "nothing else can be pressed");
        });
        Step("press it, and be shown the eleven", static driver =>
        {
            driver.Press("PlayMatchBtnTutorial");
            ExpectToGoOnAt(driver, GameStatePending.NewUser, 3, "TacticPitchTutorial");
        });
        Step("let two of them change places", static driver =>
        {
            // Noted before the drag. The player from place 2 must afterwards stand in place 10.
            int moved = Club.Tactics.lineUp[2];
            driver.Drag("TacticsCard2", "TacticsCard10");
            WaitFor(driver, () => driver.Sees("AutoPickButtonTutorial"));
            driver.Expect(Club.Tactics.lineUp[10] == moved, "they have");
        });
        Step("read on, by key", static driver =>
        {
            driver.Press(Key.Enter);
            WaitFor(driver, () => driver.Sees("PlayMatchBtnTutorial"));
        });
        Step("ask for the match, and be taught in it", driver =>
        {
            // Taken before the match begins, so that the later sum holds the reward and nothing
            // else. The length of half a minute is likewise set before the match is asked for.
            cashBefore = Club.ZavoCash;
            OfflineMatchLoader.instance.Minutes = 0.5f;
            driver.Press(Key.Enter);
            WaitFor(driver, () => ZavoController.Instance.IsMatchScene());
            driver.SkipUntil("the first lesson", () => driver.Sees("NextButton"));
        });
        Step("play the first match", static driver =>
        {
            driver.Press("NextButton");
            // The lesson holds the match with the manual pause. Were that still set after the
            // lesson's end, playing to the end would wait in vain.
            driver.Expect(!driver.Sees("NextButton") && !SeController.instance.manualPaused, "the match goes on");
            PlayToTheEnd(driver);
            SeeRewards(driver);
        });
        Step("go on with its reward", driver =>
        {
            // Read while the result is still on the screen, because the next press leaves it for
            // the landing page.
            long reward = ZavoController.Instance.PostMatchController!.PostMatchRewards.ResultRewards!.cashAmount;
            driver.Press("Primary");
            WaitForLanding(driver);
            // Equality also catches a reward booked twice: with 500 before and a reward of 300,
            // the club must have 800, not 1,100.
            driver.Expect(Club.ZavoCash == cashBefore + reward, "it has come once");
            ExpectSameAsServer(driver);
            ExpectToGoOnAt(driver, GameStatePending.FirstMatchCompleted, 0, "ClubTutorial");
            driver.Expect(Club.Packs.Any(static pack => pack.Key.Contains("#Match") && pack.Value == 1), "a pack waits");
        });
        Step("be led to the club, and lent the money for its first upgrade", static driver =>
        {
            Press(driver, "ClubTutorial");
            WaitFor(driver, () => driver.Sees("UpgradeButtonTutorial"));
            // During this lesson the server already has the club on level 2, while the game shows
            // level 1 and more money than is stored. The difference is the loan.
            ExpectLoan(driver, level: 1, cash: 10_000, credits: 40);
        });
        Step("pay, end the game, and pay again", static driver =>
        {
            Press(driver, "UpgradeButtonTutorial");
            Restart(driver);
            WaitFor(driver, () => driver.Sees("UpgradeButtonTutorial"));
            // The first payment was known to the game alone. The restart therefore brings back the
            // full loan, and the same button has to be pressed again.
            ExpectLoan(driver, level: 1, cash: 10_000, credits: 40);
            Press(driver, "UpgradeButtonTutorial");
            WaitFor(driver, () => driver.Sees("SpeedUpBtnTutorial"));
            ExpectLoan(driver, level: 1, cash: 0, credits: 40);
        });
        Step("hurry the builders", static driver =>
        {
            Press(driver, "SpeedUpBtnTutorial");
            // The gems lent are spent, and the shown level reaches the 2 that the server had from
            // the start. Game and server now agree without anything being charged.
            ExpectLoan(driver, level: 2, cash: 0, credits: 0);
        });
        Step("be shown the way back", static driver =>
        {
            Press(driver, "NextButton");
            WaitFor(driver, () => driver.Sees("BackButtonTutorial"));
        });
        Step("be free", static driver =>
        {
            Press(driver, "BackButtonTutorial");
            WaitUntilSaved(driver);
            ExpectLoan(driver, level: 2, cash: 0, credits: 0);
            // The tutorials end here: from now on each restart must lead to the returning user's
            // page and no longer into a lesson.
            ExpectToGoOnAt(driver, GameStatePending.ReturningUser, 0, "PlayMatchBtn");
        });
        Step("open the first match's pack", static driver =>
        {
            driver.Press("PackSlot");
            SkipToSummary(driver);
            Press(driver, "CollectButton");
            WaitForLanding(driver);
            ExpectSameAsServer(driver);
        });
        Step("end the game on the second match's result", static driver =>
        {
            BeginMatch(driver);
            PlayToTheEnd(driver);
            SeeRewards(driver);
            // The comparison comes before the result is left, so the rewards must already be
            // booked. The restart that follows can then neither lose nor repeat them.
            ExpectSameAsServer(driver);
            ExpectToGoOnAt(driver, GameStatePending.ReturningUser, 0, "PlayMatchBtn");
        });
        Step("come back when the season has ended", static driver =>
        {
            int cards = Club.Players.Count;
            LetTimePass(TimeSpan.FromDays(29));
            Restart(driver);
            driver.Wait(0.5);
            // The modal may or may not be up at this moment. It is closed if it is, and either way
            // the season's pack comes next.
            if (driver.Sees("EndOfSeasonModal"))
                driver.Press("CloseButton");
            SkipToSummary(driver);
            driver.Press("CollectButton");
            ExpectToGoOnAt(driver, GameStatePending.ReturningUser, 0, "PlayMatchBtn");
            driver.Expect(Club.Players.Count > cards, "its pack has brought players");
        });
    }

    private static ZavoAccount Club => ZavoController.Zavoaccount;

    /// <summary>
    /// The order matters: the page must be reached first, then pending saves must have arrived, and
    /// just then is the stored stage read. Read sooner, it could be an earlier one. The restart at
    /// the beginning ends whatever the step has open, so a caller must have read beforehand what it
    /// still needs from there.
    /// </summary>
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

    /// <summary>
    /// Compares differences and not sums. If the server holds 3,000 coins, a loan of 10,000 means
    /// that the game shows 13,000; once the loan is spent it shows 3,000, and the difference is 0.
    /// The stored club must be on level 2 with no building under way throughout the lesson.
    /// </summary>
    private static void ExpectLoan(Driver driver, int level, long cash, long credits)
    {
        Server.Account stored = Stored();
        driver.Expect(
            (Club.ClubLevel, Club.ZavoCash - stored.Cash, Club.ZavoCredits - stored.Credits) == (level, cash, credits),
            $"the club is on level {level} with {cash} coins and {credits} gems lent");
        driver.Expect(stored is { ClubLevel: 2, Stadium.BuildTime: -1 }, "the server knows nothing of it");
    }

    /// <summary>
    /// Compares coins, gems and season points, but not cards or packs, which the steps check
    /// themselves.
    /// </summary>
    private static void ExpectSameAsServer(Driver driver)
    {
        Server.Account stored = Stored();
        driver.Expect(
            (Club.ZavoCash, Club.ZavoCredits, Club.battlePassData.XP) == (stored.Cash, stored.Credits, stored.SeasonPass.XP),
            "money and points are the server's");
    }
}
