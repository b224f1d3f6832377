using Platform;
using Server.Tests;

namespace Zavo.Tests;

/// <summary>A user who has started the game in front of its real server.</summary>
public abstract class PlayingTest : OwnedClub
{
    // A field is made before the frames begin, beside which the server must start.
    protected readonly RunningServer server = new();

    protected PlayingTest()
    {
        Scenes.Persistent.Add(new SceneObject("SignIn")).Add<SignInController>();
        AjaxRequest.ServerAddress = server.Address;
        SignInService.Instance = new SignInService();
        BackendServicesController.ServicesReady = false;
        InitGameSplashScreen.InitialiseFlag.Clear();
        _ = new BackendServicesController("").Initialise();
        WaitFor(InitGameSplashScreen.InitialiseFlag.InitialisingDone);
    }

    public override void Dispose()
    {
        base.Dispose();
        server.Dispose();
    }

    protected static UserDataContainer User => CustomerDataController.Instance.CustomerDataHolder.Userdata;

    protected void WaitFor(Func<bool> condition)
    {
        DateTime limit = DateTime.UtcNow.AddSeconds(10);
        while (!condition())
        {
            Assert.True(DateTime.UtcNow < limit, "It never came. The log says: " + string.Join("\n", logged));
            Step(seconds: 0.01f);
            Thread.Sleep(2);
        }
    }

    /// <summary>Makes a call as a page does, and waits until it has dealt with its reply.</summary>
    protected T Do<T>(T call) where T : ServerCallBase
    {
        call.Validate();
        call.SetupServerCall();
        WaitFor(() => call.Running.IsCompleted);
        call.Running.GetAwaiter().GetResult();
        return call;
    }
}
