using Platform;
using Server;

namespace Zavo.Tests;

/// <summary>The client in front of the game's own server.</summary>
public sealed class StartTests : Fresh
{
    private readonly string folder = Directory.CreateTempSubdirectory("brisvale-").FullName;
    private readonly GameServer server = new();

    public StartTests()
    {
        server.Start(folder);
        Settings.Open(null);
        AjaxRequest.ServerAddress = server.Address;
        SignInService.Instance = new SignInService();
    }

    public override void Dispose()
    {
        server.Stop();
        Directory.Delete(folder, recursive: true);
        base.Dispose();
    }

    [Fact]
    public void A_first_start_ends_with_an_account()
    {
        Scenes.Persistent.Add(new SceneObject("Store")).Add<CustomerDataController>();
        Scenes.Persistent.Add(new SceneObject("SignIn")).Add<SignInController>();
        BackendServicesController.ServicesReady = false;
        InitGameSplashScreen.InitialiseFlag.Clear();
        _ = new BackendServicesController("").Initialise();
        for (int i = 0; i < 1000 && !InitGameSplashScreen.InitialiseFlag.InitialisingDone(); i++)
        {
            Step(seconds: 0.01f);
            Thread.Sleep(5);
        }
        Assert.Empty(logged);
        Assert.True(InitGameSplashScreen.InitialiseFlag.InitialisingDone());
        UserDataContainer user = CustomerDataController.Instance.CustomerDataHolder.Userdata;
        Assert.Equal(16, user.Zavo_Tactics.lineUp.Length);
        Assert.All(user.Zavo_Tactics.lineUp, id => Assert.True(user.Zavo_Players.ContainsKey(id)));
    }
}
