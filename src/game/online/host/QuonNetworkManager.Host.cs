using System.Net.Sockets;
using Zavo;

namespace VelderSpace;

// The host's side: who is connected, and for how long a lost player's place is kept.
public sealed partial class QuonNetworkManager
{
    private const int MostConnections = 100;
    private const float ResumeAfterSeconds = 10, LongestSilenceSeconds = 10;

    public int numConnections { get; private set; }

    /// <summary>The interval goes on for him when he is back; the match host reads and clears it.</summary>
    public bool DidPlayerDisconnectAtHalfTime { get; set; }

    private static ServerSide? Host => ServerSide.instance;

    public void SetServerPort(int port) => networkPort = checked((ushort)port);

    /// <summary>False if the address or the port can't be had.</summary>
    public bool StartTheServer()
    {
        FleetServer.Logger("StartTheServer() CALLED!");
        maxConnections = MostConnections;
        try
        {
            StartServer();
        }
        catch (SocketException refused)
        {
            FleetServer.Logger($" StartTheServer() Exception: {refused.Message} ");
            return false;
        }
        FleetServer.Logger($"StartTheServer(), Server IP: {networkAddress} | Port: {networkPort} "
            + $"| NetworkManager.maxConnections: {maxConnections}");
        return true;
    }

    protected override void OnServerConnect(NetworkConnection connection)
    {
        FleetServer.Logger($"OnServerConnect(), coonection id: {connection.connectionId}");
        numConnections++;
        StartRoutine(CloseUnlessIntroduced(connection));
    }

    /// <summary>A line that only says that it is there would keep a place from a player.</summary>
    private static IEnumerable<Wait> CloseUnlessIntroduced(NetworkConnection connection)
    {
        yield return Wait.RealSeconds(LongestSilenceSeconds);
        if (!connection.IsOpen || Host?.HasIntroducedItself(connection) == true)
            yield break;
        FleetServer.Logger($"Connection {connection.connectionId} has not said who it is, and is closed.");
        connection.Disconnect();
    }

    protected override void OnServerDisconnect(NetworkConnection connection)
    {
        FleetServer.Logger($"OnServerDisconnect(), coonection id: {connection.connectionId}");
        numConnections--;
        FleetServer.Logger($"OnServerDisconnect(), numConnections: {numConnections}");
        if (Host?.GetPlayerByConnection(connection) is not { } player)
            return;
        if (player.spectator)
        {
            FleetServer.Logger($"Spectator Left, coonection id: {connection.connectionId}");
            Host.Forget(player);
            return;
        }
        FleetServer.Logger($"Player Left, coonection id: {connection.connectionId}");
        player.disconnected = true;
        if (Host.IsOver)
        {
            Host.LeaveIfEmpty();
            return;
        }
        if (!Host.HasBegun)
        {
            // A client that has no match yet doesn't come back to it.
            Host.EndMatchDueToDisconnect(player);
            return;
        }
        DidPlayerDisconnectAtHalfTime |= Host.AreWeAtHalfTimeTactics;
        clientPlug.OpponentLeft();
        Host.PauseOnDisconnect();
        StartRoutine(WaitForReconnection(player));
    }

    private IEnumerable<Wait> WaitForReconnection(ServerSide.Player player)
    {
        const string place = "QuonNetworkManager.WaitForReconnection() - ";
        string who = $"{player.conn?.connectionId} {player.clubID}";
        FleetServer.Logger(place + who);
        for (int remaining = ReconnectionSeconds; remaining > 0;)
        {
            remaining--;
            yield return Wait.RealSeconds(1);
            FleetServer.Logger($"{place}Time remaining: {remaining}");
            if (Host is not { IsOver: false } host)
                yield break;
            if (!player.disconnected)
            {
                FleetServer.Logger($"{place}Player reconnected.{who}");
                foreach (Wait wait in Resume(host, player))
                    yield return wait;
                yield break;
            }
            host.PauseOnDisconnect();
        }
        if (Host is not { IsOver: false } gone)
            yield break;
        if (FleetServerConnect.instance is { } fleet && player.clubID != "" && !gone.isBotMatch
            && !fleet.DisconnectPlayerByUser(player.uid))
            FleetServer.Logger("There was an error disconnecting players");
        gone.EndMatchDueToDisconnect(player);
    }

    private IEnumerable<Wait> Resume(ServerSide host, ServerSide.Player player)
    {
        // While the other one is away too, his own wait goes on.
        if (host.IsSomebodyAway)
            yield break;
        // What is meant for the one who waited reaches him as the owner of the match.
        clientPlug.connectionToClient = host.GetOpponentOf(player)?.conn ?? player.conn;
        clientPlug.OpponentReconnected();
        yield return Wait.RealSeconds(ResumeAfterSeconds);
        for (int second = 0; second < ReconnectionSeconds && player.conn is { IsOpen: true } && !host.HaveAllAccepted; second++)
            yield return Wait.RealSeconds(1);
        if (host.IsOver || host.IsSomebodyAway || player.conn is not { } connection)
            yield break;
        host.ResendLastData(connection);
        host.SendScoreToClient(connection);
        clientPlug.StartMatch();
        clientPlug.MatchResumePostDisconnect();
        host.UnpauseEngine();
    }
}
