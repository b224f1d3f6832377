using Platform;

namespace VelderSpace;

/// <summary>Decides at the start whether this process hosts a match or plays the game.</summary>
public sealed class ClientServer(ClientServer.Side side) : Component
{
    public const string ServerScene = "Server";

    public enum Side { Client, Server }

    protected override void OnStart()
    {
        if (side == Side.Server)
            Scenes.Load(ServerScene);
        else
            Zavo.ResourceController.FirstLoadIntoGame();
    }

    public static void BuildServer(Scene scene)
    {
        var host = new SceneObject("MatchHost");
        scene.Add(host);
        host.Add<Zavo.FleetServerConnect>();
        host.Add<ME.ServerSide>();
    }
}
