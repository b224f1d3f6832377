/*
 * Runs the host's side: it accepts clients, gives each a player object and removes both when the
 * line ends. Welcome waits for sockets in the background and only queues them in arrivals; clients
 * and shared objects are touched from the frame loop. There UpdateServer admits the queued
 * sockets, delivers messages and then drops finished lines, in this order.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;

namespace VelderSpace;

public abstract partial class NetworkManager
{
    /// <summary>
    /// 262144 bytes, a quarter of what a client accepts from the host; a longer announcement closes
    /// the client's line.
    /// </summary>
    private const int LongestCommand = 1 << 18;
    /// <summary>
    /// Added to the connection number, which starts at 1, so the first player is 1001. Other shared
    /// objects need other numbers, because Share replaces an entry with the same one.
    /// </summary>
    private const uint FirstPlayer = 1000;

    private readonly ConcurrentQueue<Socket> arrivals = new();
    private readonly List<(NetworkConnection Connection, NetworkBehaviour Player)> clients = [];
    private TcpListener? listener;
    /// <summary>
    /// Not reset by StopServer, so numbers go on rising after a restart.
    /// </summary>
    private int lastConnection;

    public bool IsServerActive => listener != null;

    /// <summary>Fails if the address or the port is not to be had.</summary>
    public void StartServer()
    {
        if (IsServerActive)
            return;
        var fresh = new TcpListener(IPAddress.Parse(networkAddress), networkPort);
        fresh.Start();
        // With port 0 the system picks a free one; reading it back makes the real port known.
        networkPort = (ushort)((IPEndPoint)fresh.LocalEndpoint).Port;
        listener = fresh;
        Task.Run(() => Welcome(fresh));
    }

    /// <summary>
    /// Players are retired here without OnServerDisconnect being called.
    /// </summary>
    public void StopServer()
    {
        if (!IsServerActive)
            return;
        listener!.Stop();
        listener = null;
        foreach ((NetworkConnection connection, NetworkBehaviour player) in clients)
        {
            connection.Disconnect();
            Retire(player);
        }
        clients.Clear();
        errors.Clear();
        while (arrivals.TryDequeue(out Socket? socket))
            socket.Dispose();
    }

    /// <summary>On the host: a client is there, and owns a player object of its own.</summary>
    protected virtual void OnServerConnect(NetworkConnection connection) { }

    /// <summary>On the host: a client's line is closed, and its player object is gone after this call.</summary>
    protected virtual void OnServerDisconnect(NetworkConnection connection) { }

    internal void SendToAll(ReadOnlySpan<byte> message)
    {
        // Sending may break a line but leaves the list alone; removal waits for UpdateServer.
        foreach ((NetworkConnection connection, _) in clients)
            connection.Send(message);
    }

    private async Task Welcome(TcpListener listener)
    {
        while (true)
        {
            try
            {
                arrivals.Enqueue(await listener.AcceptSocketAsync());
            }
            catch (Exception exception) when (exception is ObjectDisposedException or InvalidOperationException)
            {
                return;
            }
            catch (SocketException)
            {
                // Stopping can also surface as a SocketException. If the field is not cleared yet,
                // the next accept after the pause throws InvalidOperationException and ends the
                // loop.
                if (this.listener != listener)
                    return;
                // A visitor who has left already, or too many files open for now.
                await Task.Delay(100);
            }
        }
    }

    private void UpdateServer()
    {
        if (!IsServerActive)
            return;
        while (arrivals.TryDequeue(out Socket? socket))
            Admit(socket);
        // A copy, since a command's handler may call StopServer, which empties the list.
        foreach ((NetworkConnection connection, _) in clients.ToArray())
            Deliver(connection, toHost: true);
        foreach ((NetworkConnection connection, NetworkBehaviour player) in clients.ToArray())
        {
            if (!connection.IsFinished)
                continue;
            if (connection.Fault != null)
                Log.Error($"{connection.address} is disconnected. {connection.Fault}");
            errors.Remove(connection);
            // Removed before the callback, so SendToAll from there skips the closed line, while
            // the player still exists until Retire.
            clients.Remove((connection, player));
            Guard.Run(this, () => OnServerDisconnect(connection));
            Retire(player);
        }
    }

    private void Admit(Socket socket)
    {
        if (clients.Count >= maxConnections)
        {
            Log.Warning($"{maxConnections} clients are connected; another one is turned away.");
            socket.Dispose();
            return;
        }
        NetworkConnection connection;
        try
        {
            connection = new NetworkConnection(socket, ++lastConnection, LongestCommand);
        }
        catch (Exception exception) when (exception is SocketException or IOException)
        {
            socket.Dispose();
            return;
        }
        NetworkBehaviour player = CreatePlayer();
        player.connectionToClient = connection;
        Share(FirstPlayer + (uint)connection.connectionId, player);
        clients.Add((connection, player));
        var writer = new NetworkWriter();
        writer.WriteByte((byte)MessageKind.OwnPlayer);
        writer.WriteInt((int)player.netId);
        writer.WriteText(Version);
        // Goes out before OnServerConnect, because the client refuses calls to a player it has not
        // created yet.
        connection.Send(writer.Written);
        Guard.Run(this, () => OnServerConnect(connection));
    }

    /// <summary>
    /// Used by the client's side too. Once out of the table, the number finds no target and calls
    /// to it are refused.
    /// </summary>
    private void Retire(NetworkBehaviour player)
    {
        shared.Remove(player.netId);
        player.Object.Destroy();
    }
}
