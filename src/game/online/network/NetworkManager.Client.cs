/*
 * Runs the client's side of a match: it connects, plays as one player and cleans up when the line
 * ends. StartClient only begins an attempt; UpdateClient, called each frame, picks up its result,
 * turns the socket into the host line and delivers messages. The host's OwnPlayer message leads to
 * StartPlayer, so the player exists only some time after OnClientConnect. Both a wanted stop and a
 * lost line end in LeaveHost.
 */
using System.Net.Sockets;

namespace VelderSpace;

public abstract partial class NetworkManager
{
    private static readonly TimeSpan longestConnecting = TimeSpan.FromSeconds(5);

    private Task<Socket>? connecting;
    private NetworkConnection? host;
    private NetworkBehaviour? ownPlayer;

    /// <summary>Connecting or connected.</summary>
    public bool IsClientActive => IsClientConnecting || host != null;

    public bool IsClientConnecting => connecting != null;

    public bool IsClientConnected => host is { IsOpen: true };

    /// <summary>Tries once. When it is no longer connecting, it is connected or has failed.</summary>
    public void StartClient()
    {
        if (!IsClientActive)
            connecting = Connect(networkAddress, networkPort);
    }

    /// <summary>Ends the line or the attempt. <see cref="OnClientDisconnect"/> is not called for it.</summary>
    public void StopClient()
    {
        // An attempt that still succeeds, or has succeeded but was not picked up yet, leaves a
        // socket that nobody else would close.
        connecting?.ContinueWith(static attempt => attempt.Result.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
        connecting = null;
        host?.Disconnect();
        LeaveHost();
    }

    protected virtual void OnClientConnect() { }

    /// <summary>On a client: the host has ended the line, or it broke.</summary>
    protected virtual void OnClientDisconnect() { }

    private static async Task<Socket> Connect(string address, int port)
    {
        var socket = new Socket(SocketType.Stream, ProtocolType.Tcp);
        using var timeout = new CancellationTokenSource(longestConnecting);
        try
        {
            await socket.ConnectAsync(address, port, timeout.Token).ConfigureAwait(false);
            return socket;
        }
        catch
        {
            socket.Dispose();
            throw;
        }
    }

    private void UpdateClient()
    {
        if (connecting is { IsCompleted: true } attempt)
        {
            connecting = null;
            if (attempt.IsCompletedSuccessfully)
            {
                host = new NetworkConnection(attempt.Result, 0);
                Guard.Run(this, OnClientConnect);
            }
            else
            {
                // A timeout cancels the task, and a cancelled task has no Exception; hence the
                // fallback text.
                string reason = attempt.Exception?.GetBaseException().Message ?? "It takes too long.";
                Log.Warning($"No line to {networkAddress}:{networkPort}. {reason}");
            }
        }
        if (host is not { } line)
            return;
        Deliver(line, toHost: false);
        // A handler run by Deliver may have called StopClient, even followed by StartClient; then
        // this line is no longer the host and its end is not reported.
        if (line != host || !line.IsFinished)
            return;
        if (line.Fault != null)
            Log.Error($"The line to the host is closed. {line.Fault}");
        // Comes before the callback, so that OnClientDisconnect finds the client inactive and can
        // call StartClient.
        LeaveHost();
        Guard.Run(this, OnClientDisconnect);
    }

    private void StartPlayer(NetworkConnection line, uint netId)
    {
        // A repeated OwnPlayer message changes nothing.
        if (ownPlayer != null)
            return;
        foreach (NetworkBehaviour component in shared.Values.SelectMany(static components => components))
            component.connectionToServer = line;
        ownPlayer = CreatePlayer();
        ownPlayer.connectionToServer = line;
        // Number and line are set before OnStartLocalPlayer, which may already send commands.
        Share(netId, ownPlayer);
        Guard.Run(ownPlayer, ownPlayer.OnStartLocalPlayer);
    }

    private void LeaveHost()
    {
        if (host == null)
            return;
        errors.Remove(host);
        host = null;
        // The copy lets OnStopClient share or remove objects without breaking the loop. The own
        // player is among them, and is destroyed only afterwards.
        foreach (NetworkBehaviour component in shared.Values.SelectMany(static components => components).ToArray())
        {
            component.connectionToServer = null;
            Guard.Run(component, component.OnStopClient);
        }
        if (ownPlayer == null)
            return;
        Retire(ownPlayer);
        ownPlayer = null;
    }
}
