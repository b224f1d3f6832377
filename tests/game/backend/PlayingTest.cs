using Content;
using Platform;
using Server.Tests;

namespace Zavo.Tests;

/// <summary>A user who has started the game in front of its real server.</summary>
public abstract class PlayingTest : Fresh
{
    // A field is made before the frames begin, beside which the server must start.
    protected readonly RunningServer server = new();

    protected PlayingTest()
    {
        GameStatics.Reset();
        GameData.Register();
        Sounds.Register();
        MatchContent.Register();
        MenuPictures.Register();
        GameScenes.Register();
        Templates.Register();
        GameObjects.Make();
        Scenes.Persistent.Add(new SceneObject("SignIn")).Add<SignInController>();
        AjaxRequest.ServerAddress = server.Address;
        UIController.CurrentScreen = UIConstants.Screen.LaunchLoading;
        Start();
    }

    /// <summary>Ends the game and begins it again, in front of the same server.</summary>
    protected void Restart()
    {
        BeMainThread();
        Start();
    }

    private void Start()
    {
        SignInService.Instance = new SignInService();
        SignInController.Instance.TokenStorage.Clear();
        BackendServicesController.ServicesReady = false;
        InitGameSplashScreen.InitialiseFlag.Clear();
        new BackendServicesController("").Initialise();
        WaitFor(InitGameSplashScreen.InitialiseFlag.InitialisingDone);
        if (!UIController.Instance.Exists())
            UIController.AddTo(Scenes.Persistent);
        Task<bool> load = ZavoController.Instance.LoadGameData();
        WaitFor(() => load.IsCompleted);
        Assert.True(load.Result, string.Join("\n", logged));
    }

    public override void Dispose()
    {
        using (server)
            base.Dispose();
    }

    protected static ZavoAccount Account => ZavoController.Zavoaccount;

    protected static UserDataContainer User => CustomerDataController.Instance.CustomerDataHolder.Userdata;

    /// <summary>The server starts and stops beside the frames, so the test's thread is no main thread meanwhile.</summary>
    protected void StopServerWhile(Action action)
    {
        SynchronizationContext.SetSynchronizationContext(null);
        server.BeAwayWhile(() =>
        {
            BeMainThread();
            action();
            SynchronizationContext.SetSynchronizationContext(null);
        });
        BeMainThread();
    }

    protected override void WaitFor(Func<bool> condition) => base.WaitFor(() =>
    {
        if (condition())
            return true;
        // On a busy machine an answer may take longer than the game, in such quick frames, waits for a lost connection.
        SpinWait.SpinUntil(static () => !AjaxRequest.IsAnswerDue, TimeSpan.FromSeconds(5));
        // What came is dealt with in the next frame.
        return false;
    });

    /// <summary>Makes a call as a page does, and waits until it has dealt with its reply.</summary>
    protected T Do<T>(T call) where T : ServerCallBase
    {
        BeMainThread();
        call.Validate();
        call.SetupServerCall();
        WaitFor(() => call.Running.IsCompleted);
        call.Running.GetAwaiter().GetResult();
        return call;
    }
}
