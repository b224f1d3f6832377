using Platform;
using VelderSpace;

/// <summary>A bare host or client: one object with a transmitter that both sides know, and a player for each line.</summary>
public sealed class LineManager : NetworkManager
{
    public readonly List<string> Events = [];
    public LargeNetworkTransmitter Transmitter = null!;
    public NetworkBehaviour? Player;

    private sealed class Silent : NetworkBehaviour;

    public static LineManager Make(int port = 0)
    {
        var manager = new LineManager { networkPort = (ushort)port };
        Scenes.Persistent.Add(new SceneObject()).Add(manager);
        return manager;
    }

    protected override void OnCreated()
    {
        NetworkCall.Prepare(typeof(ClientPlug));
        Transmitter = Object.Add(new LargeNetworkTransmitter());
        Share(1, Transmitter);
    }

    /// <summary>Only the host's is asked for anything.</summary>
    protected override NetworkBehaviour CreatePlayer() =>
        Player = Scenes.Persistent.Add(new SceneObject()).Add<NetworkBehaviour>(IsServerActive ? new QuonPlayer() : new Silent());

    protected override void OnServerConnect(NetworkConnection connection) => Events.Add($"+{connection.connectionId}");

    protected override void OnServerDisconnect(NetworkConnection connection) => Events.Add($"-{connection.connectionId}");

    protected override void OnClientConnect() => Events.Add("connected");

    protected override void OnClientDisconnect() => Events.Add("lost");
}
