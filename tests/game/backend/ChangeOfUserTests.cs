using Content;
using Platform;
using Server.Tests;

namespace Zavo.Tests;

/// <summary>The whole game, in which one guest of this machine follows another.</summary>
public sealed class ChangeOfUserTests : Fresh
{
    private readonly RunningServer server = new();

    public override void Dispose()
    {
        using (server)
            base.Dispose();
    }

    [Fact]
    public void After_a_guest_is_given_up_the_game_begins_again_with_nothing_of_his()
    {
        Settings.Open(null);
        GameData.Register();
        GameScenes.Register();
        Templates.Register();
        SplashScene.FindServer = () => Task.FromResult(server.Address);
        SignInService.Instance = new SignInService();
        UIController.CurrentScreen = UIConstants.Screen.None;
        InitGameSplashScreen.InitialiseFlag.Clear();
        BackendServicesController.ServicesReady = false;
        Scenes.Load(SceneController.Scenes.Splash);
        WaitFor(ShowsTerms);
        string first = SignInService.Instance.CurrentUser!.UserId;
        ZavoController.Zavoaccount.Club.Name = "Harrow Vale";

        BackendServicesController.Instance.DeleteUser();
        WaitFor(static () => Scenes.Active?.Name == SceneController.Scenes.Splash);
        Assert.True(InterfaceHost.GoBack());
        Assert.False(Application.IsQuitting);
        ((Button)Scenes.Find("StayButton")!).Press();
        WaitFor(ShowsTerms);

        Assert.NotEqual(first, SignInService.Instance.CurrentUser!.UserId);
        using (var store = new Server.Store(server.Folder))
            Assert.Equal([SignInService.Instance.CurrentUser.UserId], store.Users());
        Assert.NotEqual("Harrow Vale", ZavoController.Zavoaccount.Club.Name);
        Assert.NotNull(ZavoController.Instance.ServerCallController);
    }

    /// <summary>The first thing that a new user is asked.</summary>
    private static bool ShowsTerms() =>
        Scenes.Active?.Name == SceneController.Scenes.Vexlane
        && ModalController.Instance.ActiveModals.Contains(UIConstants.Modal.TermsAndConditions);
}
