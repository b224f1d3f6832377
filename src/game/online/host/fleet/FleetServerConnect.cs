using System.Net;
using System.Net.Sockets;
using VelderSpace;

namespace Zavo;

/// <summary>
/// Brings a match host to its players: on its own at a fixed port, or as one of a fleet at the first free one. In a fleet it
/// lives for one match.
/// </summary>
public sealed class FleetServerConnect : Component
{
    private const int LastPort = 3999, NotYet = -1, NoPort = -2;
    private const float ToFirstCheckSeconds = 60, BetweenChecksSeconds = 10;

    public static FleetServerConnect? instance { get; private set; }

    private readonly Dictionary<NetworkConnection, string> conn2SessionId = [];
    private readonly Dictionary<string, string> uid2SessionId = [];
    private volatile int chosenPort;
    private TcpListener? tcpListener;
    private bool startServer;

    public FleetServer server { get; private set; } = null!;

    public IFleetService Service { get; internal set; } = null!;

    public HostRegistration Registration { get; private set; } = null!;

    public string ipAdress { get; private set; } = "";

    public int portToConnect => chosenPort;

    /// <summary>On its own, without a fleet.</summary>
    public bool isLocal { get; init; } = ArgumentHelpers.HasArgFlag("IS_LOCAL");

    public int serverLifespanThreshold { get; init; } = 2;

    /// <summary>In minutes.</summary>
    public int maxServerLifespan { get; init; } = 10;

    public int numConnectedPlayers { get; private set; }

    public bool ForceBotMatch => server.forceBotMatch;

    private static QuonNetworkManager Manager => QuonNetworkManager.GetOrCreate();

    /// <summary>The player's place by his id: two clubs may have one name.</summary>
    public bool ConnectPlayer(NetworkConnection connection, string uid, string club)
    {
        if (isLocal)
        {
            FleetServer.Logger("ConnectPlayer() Local Server");
        }
        else
        {
            if (!Registration.Players.TryGetValue(uid, out string? session) || !server.ConnectPlayer(session))
                return false;
            conn2SessionId[connection] = uid2SessionId[uid] = session;
            FleetServer.Logger("ConnectPlayer() Fleet Server - Club: " + club);
        }
        numConnectedPlayers++;
        return true;
    }

    /// <summary>Whoever comes back keeps his place.</summary>
    public void MovePlayer(string uid, NetworkConnection connection)
    {
        if (uid2SessionId.TryGetValue(uid, out string? session))
            conn2SessionId[connection] = session;
    }

    /// <summary>The last message to him should arrive first.</summary>
    public void DisconnectPlayerByConnection(NetworkConnection connection) => StartRoutine(DisconnectSoon(connection));

    public bool DisconnectPlayerByUser(string uid)
    {
        FleetServer.Logger("DisconnectPlayerByUser() uid: " + uid);
        if (isLocal)
            return true;
        if (!uid2SessionId.TryGetValue(uid, out string? session))
        {
            FleetServer.Logger("No session for " + uid);
            return false;
        }
        return Release(session);
    }

    protected override void OnCreated()
    {
        if (instance.Exists())
        {
            Object.Destroy();
            return;
        }
        instance = this;
        server = new FleetServer(this);
        Registration = Object.Add<HostRegistration>();
        Service = new LocalFleet(Registration);
        if (!isLocal)
            Application.Quitting += ReportEnd;
        FleetServer.Logger(
            $"{MathF.Round(cTimescale.MATCH_DURATION)} + {serverLifespanThreshold} = {maxServerLifespan}");
    }

    protected override void OnStart()
    {
        FleetServer.Logger("The match host starts.");
        FleetServer.Logger("Args: " + JsonConvert.SerializeObject(Environment.GetCommandLineArgs()[1..]));
        Manager.networkAddress = HostSettings.Current.Address;
        if (!isLocal)
        {
            FleetServer.Logger("Server is in a fleet.");
            StartRoutine(SetServerPort());
            return;
        }
        FleetServer.Logger("Server is local.");
        // Players come by its address. The game server must know it all the same, to take its word for the result.
        Registration.IsTaken = true;
        Manager.SetServerPort(HostSettings.Current.Port);
        if (!Manager.StartTheServer())
            HostProcess.Fail($"Port {HostSettings.Current.Port} of {HostSettings.Current.Address} is not free.");
    }

    protected override void OnUpdate()
    {
        if (!startServer)
            return;
        startServer = false;
        FleetServer.Logger("The networking server starts.");
        StartRoutine(GameTimeout());
        StartRoutine(CheckForPlayers());
        tcpListener?.Stop();
        Manager.SetServerPort(portToConnect);
        if (!Manager.StartTheServer())
            HostProcess.Fail($"Port {portToConnect} was taken by another program.");
        FleetServer.Logger(" after customNetworking.StartTheServer()");
    }

    protected override void OnDestroyed()
    {
        Application.Quitting -= ReportEnd;
        tcpListener?.Stop();
        if (instance == this)
            instance = null;
    }

    internal void OnGameSessionActive(string address)
    {
        (ipAdress, startServer) = (address, true);
        FleetServer.Logger("The game session is active.");
    }

    /// <summary>The fleet would go on counting a host that was stopped by hand.</summary>
    private void ReportEnd() => server.ReportEnd();

    private IEnumerable<Wait> SetServerPort()
    {
        FleetServer.Logger("SetServerPort() CALLED!!!");
        chosenPort = NotYet;
        new Thread(CheckServerPortThreading) { Name = "CheckServerPortTHREAD", IsBackground = true }.Start();
        yield return Wait.Until(() => portToConnect != NotYet);
        if (portToConnect == NoPort)
        {
            HostProcess.Fail($"No port from {HostSettings.FirstPort} to {LastPort} is free.");
            yield break;
        }
        FleetServer.Logger($" Port selected: {portToConnect}");
        ContinueStartAfterPortSelection();
    }

    /// <summary>The port stays held until there is a match.</summary>
    private void CheckServerPortThreading()
    {
        for (int port = HostSettings.FirstPort; port <= LastPort; port++)
        {
            var listener = new TcpListener(IPAddress.Parse(HostSettings.Current.Address), port);
            try
            {
                listener.Start();
            }
            catch (SocketException)
            {
                listener.Stop();
                continue;
            }
            tcpListener = listener;
            chosenPort = port;
            FleetServer.Logger($"PORT SET: {port}");
            return;
        }
        chosenPort = NoPort;
    }

    private void ContinueStartAfterPortSelection()
    {
        FleetServer.Logger($"The log goes on in {HostLog.FolderFor(portToConnect)}.");
        FleetServer.Logger("--- SetServerLog() CALLED! ----");
        (server.logsPath, server.errorPath) = HostLog.SetServerLog(portToConnect);
        FleetServer.Logger("ContinueStartAfterPortSelection()  CALLED!");
        startServer = false;
        server.StartFleet();
    }

    private IEnumerable<Wait> GameTimeout()
    {
        yield return Wait.RealSeconds(maxServerLifespan * 60);
        server.health = false;
        FleetServer.Logger("GameTimeout() { server.health = false; }");
    }

    /// <summary>Players who were announced and never came leave the host to others.</summary>
    private IEnumerable<Wait> CheckForPlayers()
    {
        yield return Wait.RealSeconds(ToFirstCheckSeconds);
        while (true)
        {
            yield return Wait.RealSeconds(BetweenChecksSeconds);
            foreach (string session in Registration.Players.Values)
            {
                PlayerSessionStatus status = Service.DescribePlayerSession(session);
                FleetServer.Logger($" CheckForPlayers():: playerSession.Status: {status}");
                if (status != PlayerSessionStatus.TIMEDOUT || numConnectedPlayers > 1)
                    continue;
                FleetServer.Logger("TERMINATING GAME SESSION");
                server.TerminateGameSession();
                yield break;
            }
        }
    }

    private IEnumerable<Wait> DisconnectSoon(NetworkConnection connection)
    {
        yield return Wait.RealSeconds(1);
        FleetServer.Logger("DisconnectPlayerByConnection() connectionId: " + connection.connectionId);
        if (conn2SessionId.Remove(connection, out string? session))
            Release(session);
    }

    private bool Release(string session)
    {
        if (!server.DisconnectPlayer(session))
            return false;
        if (--numConnectedPlayers == 0)
            server.TerminateGameSession();
        return true;
    }
}
