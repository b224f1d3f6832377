/*
 * Opens the developers' start page twice and leaves it by a different button each time, checking
 * which screen comes up. OpenStartPage brings the running game back to its state before launch, so
 * each step can begin from the page.
 */
using Platform;
using Zavo;
using Screen = Zavo.UIConstants.Screen;

namespace Desktop;

/// <summary>The developers' start page, and the ways into the game from it.</summary>
public sealed class GameModesScene : ClubScene
{
    public GameModesScene()
    {
        Step("open the start page", static driver =>
        {
            OpenStartPage(driver);
            driver.Expect(driver.Read("ApiText") != "", "it says how the picture is drawn");
        });
        Step("go straight into a new season", static driver =>
        {
            driver.Press("NewSeasonTest");
            WaitFor(driver, () => UIController.CurrentScreen == Screen.EndOfSeasonOverview);
            driver.Expect(GameModeSelect.NuvraTestSeason && !GameModeSelect.SkipGamestate, "nothing else was switched");
            // The switch is static and outlives the step, so it is put back before the page is
            // opened again.
            GameModeSelect.NuvraTestSeason = false;
        });
        Step("come again, and pass the launch flow by", static driver =>
        {
            OpenStartPage(driver);
            driver.Press("SkipGameState");
            WaitFor(driver, () => UIController.CurrentScreen == Screen.Landing);
            GameModeSelect.SkipGamestate = false;
        });
    }

    private static void OpenStartPage(Driver driver)
    {
        // Saving must be over before the listeners are removed. The static flags and the current
        // screen are cleared before loading, so that later waits can't be met by values from the
        // earlier launch.
        WaitUntilSaved(driver);
        ZavoController.Instance.Events.RemoveAllListeners();
        InitGameSplashScreen.InitialiseFlag.Clear();
        BackendServicesController.ServicesReady = false;
        UIController.CurrentScreen = Screen.None;
        Scenes.Load(GameModeSelect.Scene);
        WaitFor(driver, () => driver.Sees("SelectBtn"));
    }
}
