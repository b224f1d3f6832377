using Platform;

namespace VelderSpace;

/// <summary>
/// Makes this process a match host or a client of one. Everything it reports arrives on the main thread, from the frame
/// loop.
/// </summary>
public abstract class NetworkManager : Component
{
    public string networkAddress { get; set; } = "127.0.0.1";

    public int maxConnections { get; set; } = 100;

    public abstract bool IsServerActive { get; }

    public abstract bool IsClientActive { get; }

    public abstract bool IsClientConnecting { get; }

    public abstract bool IsClientConnected { get; }

    public abstract void StartServer();

    public abstract void StopServer();

    public abstract void StartClient();

    public abstract void StopClient();

    /// <summary>On the host: a client is there, and owns a player object of its own.</summary>
    protected virtual void OnServerConnect(NetworkConnection connection) { }

    /// <summary>On the host: a client's line is closed, and its player object is gone after this call.</summary>
    protected virtual void OnServerDisconnect(NetworkConnection connection) { }

    protected virtual void OnClientConnect() { }

    protected virtual void OnClientDisconnect() { }
}
