namespace VelderSpace;

/// <summary>Decides at the start whether this process hosts a match or plays the game.</summary>
public sealed class ClientServer(ClientServer.Side side) : Component
{
    public const string ServerScene = "Server", ClientTestScene = "ClientTest";

    public enum Side { Client, Server }

    protected override void OnStart()
    {
        Scenes.SceneLoaded += ConnectForTest;
        if (side == Side.Server)
            Scenes.Load(ServerScene);
        else
            Zavo.ResourceController.FirstLoadIntoGame();
    }

    protected override void OnDestroyed() => Scenes.SceneLoaded -= ConnectForTest;

    private static void ConnectForTest(Scene scene)
    {
        if (scene.Name == ClientTestScene)
            QuonNetworkManager.GetOrCreate().ConnectToServer(use_matchmaking: false);
    }

    public static void BuildServer(Scene scene)
    {
        var host = new SceneObject("MatchHost");
        scene.Add(host);
        host.Add<Zavo.FleetServerConnect>();
        host.Add<ME.ServerSide>();
    }
}
