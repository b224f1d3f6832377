/*
 * Presses rows of the developers' tab that DevTabScene leaves out, using its helpers to find the
 * row and the button by number. The steps run on one account and take the screen as the last one
 * left it, so most of them begin by leaving a result or closing a modal. SeeResult, GoHome and
 * OpenNext hold these ways between steps. Where a button changes the account or a switch, the step
 * compares the state itself and not just the view.
 */
using Platform;
using Zavo;
using static Zavo.DevSettings;
using Screen = Zavo.UIConstants.Screen;

namespace Desktop;

/// <summary>The developers' tab row by row: other results, the ends of a season, switches and single actions.</summary>
public sealed class DevRowsScene : ClubScene
{
    public DevRowsScene()
    {
        Step("draw without playing", static driver => SeeResult(driver, 1, Writing.Score(1, 1)));
        Step("lose", static driver => SeeResult(driver, 2, Writing.Score(0, 3)));
        Step("go up", static driver =>
        {
            GoHome(driver);
            DevTabScene.Press(driver, DevRows.Cutscenes, 1);
            WaitFor(driver, () => driver.Sees("SkipButton"));
            // Gives the scene time to show a title, so that the check below isn't passed just
            // because it came too early.
            driver.Wait(3);
            driver.Expect(!driver.Sees("Over"), "there is no title to tell of");
        });
        Step("come back, and note the division as champions", static driver =>
        {
            driver.Press("SkipButton");
            WaitForLanding(driver);
            WaitUntilSaved(driver);
            // Emptied first, so that the check can tell that the button has set it and that it
            // wasn't equal already.
            Club.PreviousDivision = null;
            DevTabScene.Press(driver, DevRows.Cutscenes, 2);
            driver.Expect(Club.PreviousDivision == Club.Division && UIController.CurrentScreen == Screen.Landing,
                "nothing else happens");
        });
        string[] ends = ["relegation", "promotion", "title", "middle"];
        for (int end = 0; end < ends.Length; end++)
        {
            // The step runs long after the loop, when the shared variable end is already 4; the
            // copy keeps the number that belongs to this step.
            int button = end;
            Step($"see a season end with {ends[end]}",
                driver => OpenNext(driver, DevRows.EndOfSeasonModal, button, "EndOfDivisionModal"));
        }
        Step("see the summary of a season that never was",
            static driver => OpenNext(driver, DevRows.NewSeasonResetTest, 0, "EndOfSeasonModal"));
        Step("press every switch twice", static driver =>
        {
            // Closes the summary that the step before has left open.
            driver.Press("ContinueButton");
            // The second press puts the switch back, so that these settings don't reach the later
            // steps.
            foreach (DevRows row in (DevRows[])[DevRows.StressTest, DevRows.ToggleLogging, DevRows.ForceMatchTutorial])
            {
                Button button = DevTabScene.RowOf(driver, row).RowButtons[0];
                bool before = button.IsChosen;
                DevTabScene.Press(driver, row, 0);
                driver.Expect(button.IsChosen != before, $"{row} has changed");
                DevTabScene.Press(driver, row, 0);
                driver.Expect(button.IsChosen == before, $"{row} is as it was");
            }
        });
        Step("copy the server's last answer", static driver =>
        {
            DevTabScene.Press(driver, DevRows.CopyResponse, 0);
            driver.Expect(Clipboard.Text.StartsWith('{'), "it can be pasted");
        });
        Step("make all pictures anew", static driver => DevTabScene.Press(driver, DevRows.ClearAddressablesCache, 0));
        Step("clear the settings", static driver =>
        {
            DevTabScene.Press(driver, DevRows.ClearPlayerPrefs, 0);
            // The message comes a moment after the press.
            driver.Wait(0.2);
            driver.Expect(driver.Read("Toast") == "Player prefs cleared", "it says so");
        });
        Step("see the shop's offer", static driver =>
        {
            DevTabScene.Press(driver, DevRows.ShopAdPopup, 0);
            WaitFor(driver, () => driver.Sees("ShopProductAdModal"));
        });
        Step("ask for the advert that strengthens a player", static driver =>
        {
            // The shop's offer is still open from the last step and has to go, with time to close,
            // before the tab can be used.
            ModalController.Instance.CloseAllModal();
            driver.Wait(0.6);
            DevTabScene.Press(driver, DevRows.PlayerBoostAd, 0);
            driver.Wait(0.6);
            driver.Expect(Club.playerBoostedForNextMatchID == 610, "he is noted");
        });
    }

    protected override bool HasDeveloper => true;

    private static ZavoAccount Club => ZavoController.Zavoaccount;

    /// <summary>
    /// Button 0 of the row wins 3:0 in DevTabScene; 1 draws 1:1 and 2 loses 0:3. After an earlier
    /// result the screen is still PostMatch, so it goes home first; otherwise the wait for that
    /// screen would be met by the old match.
    /// </summary>
    private static void SeeResult(Driver driver, int button, string score)
    {
        if (UIController.CurrentScreen == Screen.PostMatch)
            GoHome(driver);
        DevTabScene.Press(driver, DevRows.SimMatch, button);
        WaitFor(driver, () => UIController.CurrentScreen == Screen.PostMatch && driver.Sees(score));
        driver.Wait(2);
    }

    /// <summary>
    /// Waits in turn for the landing screen, the save and the end of the spinner, so that the next
    /// press meets neither a half-saved account nor a covered screen.
    /// </summary>
    private static void GoHome(Driver driver)
    {
        driver.Press("Primary");
        WaitForLanding(driver);
        WaitUntilSaved(driver);
        WaitFor(driver, () => !driver.Sees("LoadSpinnerModal"));
    }

    private static void OpenNext(Driver driver, DevRows row, int button, string modal)
    {
        // The modal of the step before may still be open. The four season ends wait for a modal of
        // the same name, so an old one left there would pass for the new.
        if (driver.Sees("ContinueButton"))
            driver.Press("ContinueButton");
        DevTabScene.Press(driver, row, button);
        WaitFor(driver, () => driver.Sees(modal));
    }
}
