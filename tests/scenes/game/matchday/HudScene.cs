/*
 * Drives the match display through its buttons and keys in one seeded friendly, and checks what
 * can be seen. The steps depend on their order: the list of views opened by the first is used by
 * the second, and the pause begun for the figures lasts until the Escape step ends it. SeeNames
 * pauses and resumes by itself, so it needs a running match.
 */
using ME;
using ME.Data;
using Platform;

namespace Desktop;

/// <summary>What lies over the pitch: score and clock, the choice of a view, and the overview of a pause.</summary>
public sealed class HudScene : TestScene
{
    public HudScene()
    {
        Step("open the views", static driver =>
        {
            driver.ReachKickOff();
            driver.Wait(1);
            driver.Press("ButtonMenuToggle");
            driver.Wait(0.3);
        });
        Step("choose the stadium's", static driver =>
        {
            driver.Press("ButtonZoomLevelWide");
            driver.Expect(Settings.GetInt(MatchdayConstants.PREFS_MATCH_CAMERA_MODE) == 2, "the choice is stored");
            driver.Expect((int)MatchCameraController.instance!.GetCameraSelectedType() == 32, "that camera is chosen");
            MatchCamera chosen = MatchCameraController.instance.currentCam!;
            driver.Expect(VornCameraController2.Instance == chosen.Get<VornCameraController2>(),
                "the map, and a restart's name and circle go by it");
            driver.Expect(!driver.Sees("DropdownParent"), "the list is closed");
            driver.Press(Key.C);
        });
        Step("pause for the figures", static driver =>
        {
            driver.Press(Key.P);
            driver.Wait(0.8);
            driver.Expect(driver.Sees(MatchdayData.matchFixture!.homeTeam.Name!), "the overview names the clubs");
        });
        Step("let Escape close the views before the pause", static driver =>
        {
            driver.Press("ButtonMenuToggle");
            // Three presses would carry the focus out of the list if it did not hold it.
            driver.Press(Key.Left, times: 3);
            driver.Expect(InterfaceHost.Focused is { Parent.Name: "DropdownParent" }, "keys stay in the list");
            driver.Press(Key.Escape);
            driver.Expect(!driver.Sees("DropdownParent") && SeController.instance.matchPaused, "only the list is gone");
            // Opened again so that ending the pause has a list to close.
            driver.Press("ButtonMenuToggle");
            driver.Press(Key.P);
            driver.Wait(0.3);
            driver.Expect(!driver.Sees("DropdownParent") && !SeController.instance.matchPaused, "it goes with the pause");
        });
        // Two to eleven names pass: more than one player, but fewer than a whole team's worth.
        Step("see the names near the ball", static driver =>
            SeeNames(driver, "ShowPlayersToggle", static shown => shown is > 1 and < 12));
        Step("see all names", static driver => SeeNames(driver, "ShowAllPlayersToggle", static shown => shown == 22));
        Step("see no name", static driver => SeeNames(driver, "HidePlayersToggle", static shown => shown == 0));
        Step("play on", static driver =>
        {
            driver.Press(Key.P);
            driver.Wait(0.8);
            // Read while paused, so any later time proves that the match has moved on.
            float stopped = SeController.instance.time;
            driver.Press("Resume");
            driver.Wait(0.3);
            driver.Expect(SeController.instance.time > stopped && !driver.Sees("Resume"), "the match runs again");
        });
    }

    /// <summary>
    /// P toggles the pause, so calling this while paused would resume the match and leave no menu
    /// to press in.
    /// </summary>
    private static void SeeNames(Driver driver, string choice, Func<int, bool> isRight)
    {
        driver.Press(Key.P);
        driver.Wait(0.8);
        driver.Press("menu-controls");
        driver.Press(choice);
        driver.Press("Resume");
        driver.Wait(2);
        // Both tests are needed: a text may be enabled while its object is inactive, and then it
        // is not seen.
        int shown = Scenes.FindAll<Assets.Character.MatchPlayerCircle>()
            .Count(static marker => marker.nameText.Enabled && marker.nameText.Object.IsActive);
        driver.Expect(isRight(shown), $"{shown} names stand over the pitch");
    }

    public override void Build(Scene scene) => MatchDriving.BuildFriendly(scene, seed: 5);
}
