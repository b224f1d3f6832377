/*
 * Runs the whole start of the game against a server of its own and plays it by finding widgets by
 * name and pressing them. The constructor registers the content and points the splash scene at
 * that server; Start then clears what an earlier start left behind and loads the splash scene.
 * WaitFor lets the game run until a screen or widget appears, so each press comes after a wait for
 * what it needs. Several starts in one test share the server, which is how saved progress is
 * checked.
 */
using Content;
using Platform;
using Server.Tests;
using Screen = Zavo.UIConstants.Screen;

namespace Zavo.Tests;

/// <summary>The game from its first frame, in front of its real server, with hands that press what is on screen.</summary>
public sealed class WholeStartTests : Fresh
{
    private readonly RunningServer server = new();

    public WholeStartTests()
    {
        GameStatics.Reset();
        GameData.Register();
        Sounds.Register();
        MatchContent.Register();
        MenuPictures.Register();
        GameScenes.Register();
        Templates.Register();
        SplashScene.FindServer = () => Task.FromResult(server.Address);
    }

    public override void Dispose()
    {
        // The using disposes of the server after base.Dispose, even if that throws, so the server
        // is still running while the game is taken down.
        using (server)
            base.Dispose();
    }

    [Fact]
    public void A_new_user_founds_a_club_and_finds_it_at_the_next_start()
    {
        Start();
        WaitFor(static () => Scenes.Find("TermsAndConditionsModal") != null);
        Find<Button>("ContinueButton").Press();
        WaitFor(static () => UIController.CurrentScreen == Screen.ClubCreation);
        // Two characters are one too few for a club's name. The ten steps give a wrongly accepted
        // name time to change the screen.
        Find<TextField>("InputField").Value = "AB";
        Find<Button>("CreateButton").Press();
        Step(10);
        Assert.Equal(Screen.ClubCreation, UIController.CurrentScreen);

        Find<TextField>("InputField").Value = "Harbour Town";
        Find<Button>("Bundle2").Press();
        Find<Button>("CreateButton").Press();
        WaitFor(static () => Scenes.Find("CollectButton") != null);
        Find<Button>("SkipButton").Press();
        WaitFor(static () => Find<Button>("CollectButton").IsActive);
        Find<Button>("CollectButton").Press();
        // Reaching the landing screen is not enough: the reset below must not come while the new
        // club is still being saved.
        WaitFor(static () => UIController.CurrentScreen == Screen.Landing && !Flow.IsSaving);

        GameLoop.Reset();
        Start();
        // Waits for whichever screen comes first after loading, so a returning user sent to the
        // wrong one fails at the assertion below and not by a wait that runs out.
        WaitFor(static () => UIController.CurrentScreen != Screen.None && UIController.CurrentScreen != Screen.LaunchLoading);
        Assert.Equal(Screen.Landing, UIController.CurrentScreen);
        Club club = ZavoController.Zavoaccount.Club;
        Assert.Equal(("Harbour Town", 54, 5), (club.Name, club.Kit.HomeID, club.BadgeID));
        Assert.Empty(logged);
        ZavoController.Instance.Events.Emit(new OnCompletedCheckpoint());
        WaitFor(static () => !Flow.IsSaving);

        // The deep link is set between the reset and the start, so that the start finds it.
        GameLoop.Reset();
        (UIController.DeepLinkInitialScreen, ModalController.DeepLinkModal) = (Screen.Tactics, UIConstants.Modal.Settings);
        Start();
        WaitFor(static () => UIController.CurrentScreen == Screen.Tactics);
        Assert.Equal([UIConstants.Modal.Settings], ModalController.Instance.ActiveModals);
        // Loading the menu a second time leads to the landing screen: the deep link counts only
        // once.
        ZavoController.Instance.OnMenuSceneLoaded();
        WaitFor(static () => !Flow.IsSaving);
        Assert.Equal(Screen.Landing, UIController.CurrentScreen);
    }

    [Fact]
    public void A_dialog_that_cannot_be_made_does_not_stop_the_start()
    {
        // A bare Widget takes the place of the dialog, so opening it fails. The error is expected
        // by its text, and the start must still reach the landing screen.
        Resources.Register<SceneObject>("Modals/TermsAndConditionsModal", static () => new Widget());
        Start();
        WaitFor(static () => UIController.CurrentScreen == Screen.Landing && !Flow.IsSaving);
        ExpectThrown("The dialog TermsAndConditions can't be opened");
        Assert.Equal("NoTest", AdsController.Instance.GetValue!("ABTestTracker"));
    }

    private static MainSceneLaunchFlowController Flow => ZavoController.Instance.MainSceneLaunchFlow!;

    /// <summary>
    /// Without the reset to Screen.None, a screen left from the start before could satisfy a
    /// WaitFor before the new start has done anything.
    /// </summary>
    private static void Start()
    {
        UIController.CurrentScreen = Screen.None;
        InitGameSplashScreen.InitialiseFlag.Clear();
        BackendServicesController.ServicesReady = false;
        Scenes.Load(SceneController.Scenes.Splash);
    }

    /// <summary>
    /// A missing widget comes back as null and fails only when used; one of another type fails in
    /// the cast. Wait for a widget before pressing it.
    /// </summary>
    private static T Find<T>(string name) where T : Widget => (T)Scenes.Find(name)!;
}
