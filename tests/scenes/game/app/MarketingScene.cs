using Platform;
using Zavo;

namespace Desktop;

/// <summary>The way in for taking pictures: all is loaded, and any page can be opened without being led anywhere.</summary>
public sealed class MarketingScene : ClubScene
{
    public MarketingScene()
    {
        Step("start the other way", static driver =>
        {
            Settings.Delete("SessionNumber");
            Settings.Delete(ZavoConstants.PlayerPrefsHaptics);
            ZavoController.Instance.Events.RemoveAllListeners();
            InitGameSplashScreen.InitialiseFlag.Clear();
            BackendServicesController.ServicesReady = false;
            UIController.CurrentScreen = UIConstants.Screen.None;
            Scenes.Load(SceneController.Scenes.Marketing);
            // The last thing that a start does is to store this.
            WaitFor(driver, static () => Settings.Has(ZavoConstants.PlayerPrefsHaptics));
            driver.Expect(UIController.CurrentScreen == UIConstants.Screen.None, "no page has opened");
            driver.Expect(!Settings.Has("SessionNumber"), "the visit is not counted");
        });
        Step("open the eleven", static driver =>
        {
            UIController.Instance.ChangeScreen(UIConstants.Screen.Tactics);
            driver.Wait(1);
            driver.Expect(driver.Sees("TacticsCard0"), "the club's players are there");
        });
    }
}
