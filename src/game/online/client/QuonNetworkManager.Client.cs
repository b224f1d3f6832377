using Zavo;
using MatchType = Zavo.ZavoConstants.MatchType;
using Debug = Zavo.Debug;

namespace VelderSpace;

// A client's way to its match host, and back to it when the line breaks.
public sealed partial class QuonNetworkManager
{
    /// <summary>For how long a host keeps the place of a player who has lost his line.</summary>
    public const int ReconnectionSeconds = 45;

    private const int Attempts = 3;
    private const ushort UsualPort = 1600;

    private Routine? search, connecting;

    /// <summary>This client's own player, while it is connected.</summary>
    public QuonPlayer? localPlayer { get; set; }

    public ConnectionInfoData? connectionInfo { get; set; }

    /// <summary>Whether the last connection went through matchmaking.</summary>
    public bool use_matchmaking { get; private set; } = true;

    public void ConnectThroughMatchmaking(MatchType matchType)
    {
        connectionInfo = null;
        MatchmakingClient.FindGame(matchType);
        search?.Stop();
        search = StartRoutine(GetConnectionInfo());
    }

    /// <summary>To the host that matchmaking has named, or to the address that is set.</summary>
    public void ConnectToServer(bool use_matchmaking)
    {
        this.use_matchmaking = use_matchmaking;
        if (use_matchmaking && !TakeOver(connectionInfo!))
        {
            clientPlug.OnNoHost();
            return;
        }
        if (networkPort == 0)
            networkPort = UsualPort;
        connecting?.Stop();
        connecting = StartRoutine(StartConnectingClient());
    }

    public void ConnectToServer() => ConnectToServer(use_matchmaking);

    /// <summary>An address may name the port too.</summary>
    public void SetNetworkAddress(string address)
    {
        (networkAddress, string? port) = SplitAddress(address);
        networkPort = ushort.TryParse(port, out ushort number) ? number : UsualPort;
    }

    /// <summary>The user's id and token go there, so it must at least be the name or number of a machine.</summary>
    public static bool IsNetworkAddress(string address)
    {
        (string host, string? port) = SplitAddress(address);
        return Uri.CheckHostName(host) != UriHostNameType.Unknown && (port == null || ushort.TryParse(port, out _));
    }

    /// <summary>By the client's own wish; nobody is told that a connection was lost.</summary>
    public void DisconnectThisClient()
    {
        search?.Stop();
        connecting?.Stop();
        MatchmakingClient.CancelFindingGame();
        StopClient();
        localPlayer = null;
    }

    protected override void OnClientConnect() => clientPlug.OnConnected();

    protected override void OnClientDisconnect()
    {
        localPlayer = null;
        clientPlug.OnConnectionLost();
    }

    private bool TakeOver(ConnectionInfoData info)
    {
        if (!ushort.TryParse(info.port, out ushort port))
        {
            Debug.LogError($"The match host is said to be at port \"{info.port}\", so nothing is tried.");
            return false;
        }
        (networkAddress, networkPort) = (info.ipAdress, port);
        return true;
    }

    private IEnumerable<Wait> GetConnectionInfo()
    {
        while (MatchmakingClient.Found == null)
        {
            // The page that shows the search tells its user.
            if (MatchmakingClient.failed || MatchmakingClient.cancel)
                yield break;
            yield return Wait.EndOfFrame;
        }
        connectionInfo = MatchmakingClient.Found;
        ConnectToServer(use_matchmaking: true);
    }

    private IEnumerable<Wait> StartConnectingClient()
    {
        for (int attempt = 0; attempt < Attempts && !IsClientConnected; attempt++)
        {
            StartClient();
            yield return Wait.Until(() => !IsClientConnecting);
        }
        if (!IsClientConnected)
            clientPlug.OnNoHost();
    }

    /// <summary>An address with several colons is one of numbers, without a port.</summary>
    private static (string Host, string? Port) SplitAddress(string address)
    {
        int colon = address.LastIndexOf(':');
        return colon > 0 && address.IndexOf(':') == colon ? (address[..colon], address[(colon + 1)..]) : (address, null);
    }
}
