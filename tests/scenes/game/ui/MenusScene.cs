using Platform;
using Zavo;
using Screen = Zavo.UIConstants.Screen;

namespace Desktop;

/// <summary>The menus of a new club.</summary>
public sealed class MenusScene : ClubScene
{
    private static readonly string[] waysFromHome =
    [
        "Collection", "Challenges", "Trophy", "Leaderboards", "SeasonPass", "Tactics", "Training", "Exchange", "Shop", "Club",
        "Friends", "SettingsButton",
    ];

    public MenusScene()
    {
        Step("open the settings", driver => Open(driver, "SettingsButton", "GeneralSettings"));
        Step("choose a language", driver => Open(driver, "language", "de_DE", press: "select"));
        Step("leave both with Escape", driver =>
        {
            GoBack(driver);
            GoBack(driver);
            driver.Expect(driver.Sees("PlayMatchBtn"), "the landing page is there again");
        });
        Step("go every way from home, and back", static driver =>
        {
            foreach (string way in waysFromHome)
            {
                driver.Press(way);
                WaitFor(driver, static () => !IsHome);
                GoBack(driver);
                driver.Expect(IsHome, $"one step leads back from {way}");
            }
        });
        Step("look at the eleven", driver =>
        {
            driver.Press("PlayMatchBtn");
            driver.Wait(1);
            driver.Expect(driver.Sees("ViewSquadButton"), "the eleven are there");
        });
        Step("look at the squad", driver =>
        {
            driver.Press("ViewSquadButton");
            driver.Wait(2);
            driver.Expect(driver.Sees("SquadPanel"), "the squad is there");
        });
        Step("rest on the bin, and read what it is for", static driver =>
        {
            driver.Point("SellPlayersButton");
            driver.Wait(0.6);
            driver.Expect(driver.Read("Hint") == Translation.GetText("zavo-squad-cap"), "it says so");
        });
        Step("show only the purple cards", driver =>
        {
            driver.Press("Purple");
            driver.Wait(0.5);
        });
        Step("show all again and open the best one", driver =>
        {
            driver.Press("Purple");
            driver.Press(driver.Find("SquadPanel").Children.OfType<Widget>().First());
            driver.Wait(1);
            driver.Expect(!driver.Sees("SquadPanel"), "his profile is there");
        });
        Step("go back to the landing page", driver =>
        {
            GoBack(driver);
            GoBack(driver);
            GoBack(driver);
            driver.Expect(driver.Sees("LandingOverlay"), "the landing page is there");
        });
        Step("go to the shop", driver =>
        {
            driver.Press("Shop");
            driver.Wait(0.5);
            driver.Expect(driver.Sees("Tabs"), "the shop is there");
        });
        Step("turn to its second page", driver =>
        {
            driver.Press("Coins");
            driver.Wait(0.5);
            driver.Expect(UIController.CurrentScreen == Screen.Coins, "the second page is shown");
        });
        Step("leave it", driver =>
        {
            GoBack(driver);
            driver.Expect(driver.Sees("PlayMatchBtn"), "the landing page is there again");
        });
        Step("ask for the daily reward", driver => Open(driver, "DailyLoginReward", "DailyLoginModal"));
        Step("close it and look at the settings for your data", driver =>
        {
            GoBack(driver);
            driver.Press("SettingsButton");
            driver.Wait(0.5);
            driver.Press("Data");
            driver.Wait(0.5);
            driver.Expect(driver.Sees("DataSettings"), "they are there");
        });
    }

    private static bool IsHome => UIController.CurrentScreen == Screen.Landing && ModalController.Instance.ModalCount == 0;

    private static void Open(Driver driver, string button, string expected, string? press = null)
    {
        driver.Press(press ?? button);
        driver.Wait(0.5);
        driver.Expect(driver.Sees(expected), $"\"{expected}\" is shown");
    }
}
