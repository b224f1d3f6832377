/*
 * Goes through the pages that explain themselves and checks that each explanation appears, can be
 * read to its end and leaves the page usable. The first step deletes the history of tutorials
 * shown, so that the pages count as unexplained; later steps rely on what has been read since.
 * Most explanations come from TutorialController when a page opens, but some are forced or built
 * by hand to reach cases that the normal way doesn't. NextButton turns the pages, and a missing
 * PageNumber is the sign that an explanation has ended.
 */
using Platform;
using Zavo;

namespace Desktop;

/// <summary>The pages that explain themselves, for a user whose folder is older than the tutorials.</summary>
public sealed class TutorialsScene : ClubScene
{
    public TutorialsScene()
    {
        Step("come to the training ground, which an older version had noted as explained", static driver =>
        {
            // Deleted before the new start, so that the game begins without any record of what was
            // explained.
            Settings.Delete(TutorialController.HistorySetting);
            ComeBack(driver);
            Press(driver, "Training");
            driver.Expect(driver.Read("PageNumber") == "1/3", "it explains itself");
        });
        Step("read on", static driver =>
        {
            Press(driver, "NextButton");
            driver.Expect(driver.Sees("StartTrainingBoxTutorial"), "a free place is framed");
        });
        Step("close it and come again", static driver =>
        {
            // With the press of the step before, this makes three for the three pages. The new
            // start then shows that the reading was recorded beyond the running game.
            Press(driver, "NextButton", "NextButton");
            ComeBack(driver);
            Press(driver, "Training");
            driver.Expect(!driver.Sees("PageNumber"), "it is shown once");
        });
        Step("choose somebody to train", static driver =>
        {
            Press(driver, "StartTrainingBox");
            // Takes the first child that is a widget, whoever the player is; the panel may hold
            // children of other kinds.
            driver.Press(driver.Find("SquadPanel").Children.OfType<Widget>().First());
            WaitFor(driver, () => driver.Sees("DrillContainerTutorial"));
        });
        Step("close that, and ask for it again", static driver =>
        {
            // The first press ends the explanation, the tooltip button calls it up again, and the
            // last press ends it a second time.
            Press(driver, "NextButton", "x_ToolTip", "NextButton");
            driver.Expect(driver.Sees("DrillContainer") && !driver.Sees("PageNumber"), "the drills are still offered");
        });
        Step("be told to press what the page doesn't have", static driver =>
        {
            GoBack(driver);
            GoBack(driver);
            Press(driver, "Tactics");
            // Forces the tutorial of another screen while Tactics is open, so the button it wants
            // pressed doesn't exist here. NextButton must then be enough to get out, or the user
            // would be stuck.
            TutorialController.Instance!.ShowTutorialForScreen(UIConstants.Screen.OnboardingMatchPack, force: true);
            driver.Wait(1);
            Press(driver, "NextButton");
            WaitUntilSaved(driver);
            driver.Wait(0.6);
            driver.Expect(!Helpers.IsTutorialScreen(), "there is a way on");
        });
        Step("read a page's own small explanation", static driver =>
        {
            Widget own = TutorialModal.Create();
            UIController.Instance.OverlayCanvas.AddChild(own);
            // Built by hand, past TutorialController, so that the last step can still have the
            // same page explained in the normal way. Single demands exactly one tutorial for this
            // screen in the catalogue.
            own.Get<TutorialModal>()!.InitModal(new TutorialModalOpts(TutorialController.Instance!.Catalogue
                .OfType<ScreenTutorial>().Single(static one => one.ScreenID == UIConstants.Screen.PlayerExchangeOptions)));
            driver.Wait(0.6);
            driver.Expect(driver.Read("PageNumber") == "1/4", "it begins at once");
            // Four pages need four presses; the last one closes the modal.
            Press(driver, [.. Enumerable.Repeat("NextButton", 4)]);
            driver.Expect(!driver.Sees("PageNumber"), "it ends by itself");
        });
        Step("look through the controls", static driver =>
        {
            // The controls are looked through from the line-up, where the button to go on could
            // also lead into a match. After the fourth press the page must still be Tactics.
            Press(driver, ["Tactics", "MatchControlsBtn", .. Enumerable.Repeat("ContinueButton", 4)]);
            driver.Expect(
                UIController.CurrentScreen == UIConstants.Screen.Tactics && driver.Sees("TacticPitch"), "no match begins");
        });
        Step("claim the cards of the training", static driver =>
        {
            int completed = 0;
            // Added before the navigator is created, so that no event is missed. Five claims must
            // report one completed step together, not one each.
            ZavoController.Instance.Events.AddListener<OnCompletedFlowStep>(_ => completed++);
            UIController.Instance.OverlayCanvas.AddChild(TutorialNavigator.Create());
            driver.Wait(0.5);
            driver.Expect(driver.Read("RewardsText") == $"Rewards: {ZavoController.Zavoaccount.ZavoCash}", "the coins are named");
            Press(driver, [.. Enumerable.Repeat("ClaimButton", 5)]);
            driver.Expect(completed == 1, "one step of the launch flow has ended");
        });
        Step("have the exchange explained, with its headings in sight", static driver =>
        {
            UIController.Instance.ChangeScreen(UIConstants.Screen.PlayerExchangeOptions);
            string[] tiles = ["CommonExchange", "UncommonExchange", "RareExchange", "EliteExchange"];
            // On each page the words may not cover the heading of any of the four tiles, not just
            // of the one being explained. The wait lets the words reach their place before they
            // are measured. The headings share one name, so each is looked up within its tile.
            for (int page = 1; page <= 4; page++)
            {
                driver.Wait(1);
                Rect words = driver.Find("TutorialModalPopUp").AreaOnCanvas;
                driver.Expect(driver.Read("PageNumber") == $"{page}/4"
                    && !tiles.Any(tile => In(driver, tile, "ContentHeader").AreaOnCanvas.Meets(words)), "none is hidden");
                Press(driver, "NextButton");
            }
        });
    }
}
