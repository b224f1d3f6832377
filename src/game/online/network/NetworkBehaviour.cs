using Platform;

namespace VelderSpace;

/// <summary>
/// A component that exists on the host and on its clients under one identity, so that each side can call the other's.
/// </summary>
public abstract class NetworkBehaviour : Component
{
    /// <summary>Which object it is, the same number on every side. The network layer gives it.</summary>
    public uint netId { get; internal set; }

    /// <summary>On the host the client that owns the object; none for what belongs to all.</summary>
    public NetworkConnection? connectionToClient { get; internal set; }

    /// <summary>On a client the line to the host, while the object is in use there.</summary>
    public NetworkConnection? connectionToServer { get; internal set; }

    /// <summary>On the client that owns this object, once it is ready to send.</summary>
    protected internal virtual void OnStartLocalPlayer() { }
}
