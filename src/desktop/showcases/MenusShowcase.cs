/*
 * Leads a new player from the introduction through founding a club to settings, squad, shop and
 * daily reward. Build starts a game server in an empty folder, resets what an earlier run left in
 * static state, and opens the splash scene. The steps then run as one journey, each starting on
 * the screen where the one before ended. Open and GoBack move between screens, and WaitFor is for
 * what depends on the server's answer.
 */
using Platform;
using Server;
using Zavo;
using Screen = Zavo.UIConstants.Screen;

namespace Desktop;

/// <summary>The menus of a new club, in front of a game server of their own.</summary>
public sealed class MenusShowcase : Showcase
{
    /// <summary>
    /// Static, so that the next Build, even of another instance, can stop the server that is still
    /// running.
    /// </summary>
    private static GameServer? server;

    public MenusShowcase()
    {
        Step("read what the game is about", driver =>
        {
            WaitFor(driver, () => UIController.CurrentScreen == Screen.TemporaryOnboarding);
            driver.Press("ConfirmButton");
            driver.Wait(0.5);
        });
        Step("found a club in stripes", driver =>
        {
            driver.Press("InputField");
            driver.Type("Harbour Town");
            driver.Press("Bundle1");
            driver.Press("CreateButton");
            // Founding a club goes through the server, so this waits for the landing page rather
            // than a fixed time.
            WaitFor(driver, () => UIController.CurrentScreen == Screen.Landing && driver.Sees("PlayButton"));
        });
        Step("open the settings", driver => Open(driver, "SettingsButton", "GeneralSettings"));
        Step("choose a language", driver => Open(driver, "language", "de_DE", press: "select"));
        Step("leave both with Escape", driver =>
        {
            // The first leaves the languages, the second the settings.
            GoBack(driver);
            GoBack(driver);
            driver.Expect(driver.Sees("PlayButton"), "the landing page is there again");
        });
        Step("look at the eleven", driver =>
        {
            driver.Press("PlayButton");
            driver.Wait(1);
            driver.Expect(driver.Sees("SquadButton"), "the eleven are there");
        });
        Step("look at the squad", driver =>
        {
            driver.Press("SquadButton");
            driver.Wait(2);
            driver.Expect(driver.Sees("SquadPanel"), "the squad is there");
        });
        Step("show only the purple cards", driver =>
        {
            driver.Press("Purple");
            driver.Wait(0.5);
        });
        Step("show all again and open the best one", driver =>
        {
            // The same button again takes the filter away.
            driver.Press("Purple");
            // Takes the first card in the panel, so it relies on the order in which the squad is
            // listed.
            driver.Press(driver.Find("SquadPanel").Children.OfType<Widget>().First());
            driver.Wait(1);
            driver.Expect(!driver.Sees("SquadPanel"), "his profile is there");
        });
        Step("go back to the landing page", driver =>
        {
            // Three screens deep: the profile, the squad and the eleven.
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
            driver.Expect(driver.Sees("PlayButton"), "the landing page is there again");
        });
        Step("ask for the daily reward", driver =>
        {
            Open(driver, "DailyLoginReward", "DailyLoginModal");
            GoBack(driver);
        });
    }

    public override void Build(Scene scene)
    {
        // Comes first, so that the old server has ended before its successor is made.
        StopServer();
        // A new player, whoever played here before, but in the same language.
        string language = Settings.GetText(Constants.PREF_LANG);
        Settings.Open(null);
        Settings.Set(Constants.PREF_LANG, language);
        SignInService.Instance = new SignInService();
        // These outlive a scene, so without a reset the start would take its work for done.
        BackendServicesController.ServicesReady = false;
        InitGameSplashScreen.InitialiseFlag.Clear();
        server = new GameServer();
        // StopServer does nothing when no server is left, so it may be called more than once.
        Application.Quitting += StopServer;
        // A fresh folder each time, so no club from an earlier run is found.
        server.Start(Directory.CreateTempSubdirectory("brisvale").FullName);
        GameStart.RegisterContent();
        // Set before the splash scene is built. The address is only read when the scene asks for
        // it.
        SplashScene.FindServer = () => Task.FromResult(server.Address);
        UIController.CurrentScreen = Screen.None;
        UIController.VisitedScreens.Clear();
        SplashScene.Build(scene);
    }

    /// <summary>Not on the thread of the frames, which the server's own end would wait for.</summary>
    private static void StopServer()
    {
        // The stop runs on the thread pool while this thread blocks until it is over.
        if (server is { } running)
            Task.Run(running.Stop).Wait();
        server = null;
    }

    /// <summary>
    /// Presses the button, or what press names in its place, and expects the given widget half a
    /// second later.
    /// </summary>
    private static void Open(Driver driver, string button, string expected, string? press = null)
    {
        driver.Press(press ?? button);
        driver.Wait(0.5);
        driver.Expect(driver.Sees(expected), $"\"{expected}\" is shown");
    }

    /// <summary>A key that goes back counts once a second.</summary>
    private static void GoBack(Driver driver)
    {
        // Lets the second since the last such key pass, or two calls in a row would count as one.
        driver.Wait(1);
        driver.Press(Key.Escape);
        driver.Wait(0.5);
    }

    /// <summary>The server answers in real time, whatever the frames say.</summary>
    private static void WaitFor(Driver driver, Func<bool> condition)
    {
        // Measured by the real clock, since the driver's frames may run faster or slower than the
        // server.
        DateTime limit = DateTime.UtcNow.AddSeconds(30);
        while (!condition() && DateTime.UtcNow < limit)
        {
            // Frames have to go on, or the answer would never reach the screen; the short sleep
            // leaves the server time to work.
            driver.Step();
            Thread.Sleep(5);
        }
        // Asks once more, so running out of time fails the step here instead of going on
        // unnoticed.
        driver.Expect(condition(), "it comes within half a minute");
        driver.Wait(1);
    }
}
