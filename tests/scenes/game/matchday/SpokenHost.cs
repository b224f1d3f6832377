using ME;
using VelderSpace;

namespace Desktop;

/// <summary>A match host without a match. It says only what it is told to.</summary>
public sealed class SpokenHost : NetworkManager
{
    public ClientPlug Plug { get; private set; } = null!;

    public NetworkConnection? Client { get; private set; }

    public override string Version => PlayVersion.Hashes;

    protected override void OnCreated()
    {
        Plug = Object.Add<ClientPlug>();
        (Plug.LNTState, Plug.LNTFixture) = (Object.Add<LargeNetworkTransmitter>(), Object.Add<LargeNetworkTransmitter>());
        Share(1, Plug, Plug.LNTState, Plug.LNTFixture);
    }

    protected override NetworkBehaviour CreatePlayer() => Object.Add<QuonPlayer>();

    protected override void OnServerConnect(NetworkConnection connection) => Client = connection;
}
