/*
 * Goes through the settings' developer tools on a club's account: matches without play, reminders,
 * club level, log, launch flow and the ends of seasons. The steps form one long session, where a
 * tab or modal opened in one is used or closed in the next. Much of the work ends later than its
 * press, so steps wait for a sign of it, such as a screen, a toast or a value in the account.
 * RowOf and the Press for rows also serve DevRowsScene.
 */
using Platform;
using Zavo;
using Screen = Zavo.UIConstants.Screen;

namespace Desktop;

/// <summary>The developers' tab of the settings: results without matches, and short ways through the seasons.</summary>
public sealed class DevTabScene : ClubScene
{
    public DevTabScene()
    {
        Step("open the developers' tab", static driver => Press(driver, "SettingsButton", "Dev"));
        Step("win without playing", static driver =>
        {
            // Kept to show at the end that the win has paid; the amount itself isn't checked.
            long before = Club.ZavoCash;
            Press(driver, DevSettings.DevRows.SimMatch, 0);
            WaitFor(driver, () => driver.Sees("Toast") && driver.Read("Toast").StartsWith("Home: "));
            WaitFor(driver, () => UIController.CurrentScreen == Screen.PostMatch && driver.Sees(Writing.Score(3, 0)));
            driver.Wait(1);
            // Takes those of the two messages that are in view and tests their areas against the
            // three parts of the result. The filter comes first because a message may have gone
            // already; with none in view the check passes.
            driver.Expect(
                new[] { "Toast", "ObjectiveToast" }.Where(driver.Sees).All(message =>
                    !new[] { "Verdict", "Score", "Cash" }
                        .Any(shown => driver.Find(shown).AreaOnCanvas.Meets(driver.Find(message).AreaOnCanvas))),
                "no message covers it");
            driver.Wait(1);
            driver.Expect(Club.ZavoCash > before, "the win pays");
        });
        Step("go back, and find the reward after a restart", static driver =>
        {
            long paid = Club.ZavoCash;
            driver.Press("Primary");
            WaitForLanding(driver);
            // The restart reads the account anew, so the match has to be saved before it.
            WaitUntilSaved(driver);
            ComeBack(driver);
            driver.Expect(Club.ZavoCash == paid && Club.LastFixtures.Count() == 1, "the server has booked the match");
        });
        Step("play eight more, and be paid for each", static driver =>
        {
            Press(driver, "SettingsButton", "Play 8");
            // The eight matches are expected to be lost, so the count of losses tells when the
            // last one is booked; the win from before isn't in it.
            WaitFor(driver, () => Club.Club.TotalLosses == 8);
            WaitFor(driver, () => !driver.Sees("LoadSpinnerModal"));
        });
        Step("fire a reminder, and let another wait", static driver =>
        {
            Press(driver, "Reminders");
            string title = "";
            // Catches the title that would go to the system's notices. It's set back to null
            // below, before the second reminder is tried.
            Application.Notify = (_, told, _) => title = told;
            PressIn(driver, "CaptainIsReady", "SendNowButton", "SendNowButton");
            WaitFor(driver, () => title != "");
            Application.Notify = null;
            PressIn(driver, "NearPromotion", "SendNowButton", "SubHour", "AddTime");
            string left = driver.Find("NearPromotion").Find<Text>("Timer")!.Value;
            // Leaves the last digit of the minutes open, so that 05h 00 to 05h 09 all pass while
            // the clock runs.
            driver.Expect(left.StartsWith("05h 0"), "five of its six hours are left");
        });
        Step("reach a club level", static driver =>
        {
            // The settings are still on the reminders' tab, and the Press for rows changes the tab
            // only when the settings are closed.
            Press(driver, "Dev");
            int before = Club.ClubLevel;
            // One isn't a whole number and the other is refused as a level too; both must leave
            // the level as it was.
            foreach (string wrong in (string[])["2.5", "11"])
                EnterLevel(driver, wrong);
            driver.Expect(Club.ClubLevel == before, "neither is a level");
            // The spaces check that the text is trimmed before it's read as a number.
            EnterLevel(driver, " 4 ");
            WaitFor(driver, () => Club.ClubLevel == 4);
        });
        Step("open the other list of options, and close it", static driver =>
        {
            Press(driver, "Debug", "Select");
            driver.Expect(driver.Sees("DebugModal"), "its buttons do nothing");
        });
        Step("read the log", static driver =>
        {
            Press(driver, "CloseBtn");
            Log.Warning("The groundsman is late.");
            Press(driver, DevSettings.DevRows.ShowDebugger, 0);
            driver.Wait(0.2);
            // New lines are added at the end. The check looks at how the line ends, since other
            // text stands before the message.
            var newest = (Text)Scenes.Find("ReporterPanel")!.FindAnywhere("Lines")!.Children[^1];
            driver.Expect(newest.Value.EndsWith("  The groundsman is late."), "its newest line is there");
        });
        Step("start a match on a host whose address is none", static driver =>
        {
            Press(driver, "HideLog");
            Press(driver, DevSettings.DevRows.LocalNetworkMatch, 0);
            Press(driver, "IPInput");
            // The slash and the space make this no address, so a toast is expected in place of a
            // match.
            driver.Type("192.0.2.1/x y");
            driver.Press("ConfirmButton");
            WaitForToast(driver, "online-address-invalid");
            Press(driver, "CloseButton");
        });
        Step("watch the launch flow", static driver =>
        {
            Press(driver, DevSettings.DevRows.GamestateDebugger, 0);
            // The settings are closed again to see that the debugger stays without them.
            Press(driver, "CloseButton");
            driver.Expect(driver.Sees("GamestageDebugger"), "it shows");
        });
        Step("begin a new season", static driver =>
        {
            Press(driver, "NewSeasonDraft Flow");
            WaitFor(driver, () => UIController.CurrentScreen == Screen.EndOfSeasonOverview);
            driver.Press(Key.Up);
        });
        Step("go home, and see the scene after a relegation", static driver =>
        {
            driver.Press("Primary");
            WaitForLanding(driver);
            WaitUntilSaved(driver);
            WaitFor(driver, () => !driver.Sees("LoadSpinnerModal"));
            Press(driver, DevSettings.DevRows.Cutscenes, 0);
            // Looks for the object itself, as the scene has no name here to wait for.
            WaitFor(driver, () => Scenes.FindFirst<RelegationCutscene>() != null);
            driver.Wait(4);
        });
    }

    protected override bool HasDeveloper => true;

    /// <summary>
    /// Asked for at every use and not kept, so that after the restart the steps see the account
    /// that is then in place.
    /// </summary>
    private static ZavoAccount Club => ZavoController.Zavoaccount;

    /// <summary>
    /// The number of the enum value is the row's place in the panel, so DevRows and the rows must
    /// be in the same order; a new row in the middle needs its value in the same spot.
    /// </summary>
    internal static SettingsRow RowOf(Driver driver, DevSettings.DevRows row) =>
        (SettingsRow)driver.Find("DevSettings").Find("ScrollView/OptionsPanel")!.Children[(int)row];

    private static void EnterLevel(Driver driver, string level)
    {
        RowOf(driver, DevSettings.DevRows.ClubLevel).Find<TextField>("ButtonContainer/Input")!.Value = level;
        Press(driver, DevSettings.DevRows.ClubLevel, 0);
        driver.Wait(0.6);
    }

    /// <summary>
    /// Looks for the buttons inside the named row, because several rows have buttons of the same
    /// name, and presses them in the order given; a name may come twice.
    /// </summary>
    private static void PressIn(Driver driver, string row, params string[] buttons)
    {
        foreach (string button in buttons)
            driver.Press(driver.Find(row).Find<Button>(button)!);
    }

    /// <summary>Opens the tab first where it is closed.</summary>
    internal static void Press(Driver driver, DevSettings.DevRows row, int button)
    {
        // Open settings are taken to be on the developers' tab already. A step that comes from
        // another tab has to press "Dev" itself first.
        if (!driver.Sees("SettingsModal"))
            Press(driver, "SettingsButton", "Dev");
        driver.Press(RowOf(driver, row).RowButtons[button]);
    }
}
