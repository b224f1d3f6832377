namespace VelderSpace;

/// <summary>
/// A component that exists on the host and on its clients under one identity, so that each side can call the other's.
/// </summary>
public abstract class NetworkBehaviour : Component
{
    /// <summary>Which object it is, the same number on every side. The network layer gives it.</summary>
    public uint netId { get; internal set; }

    /// <summary>Tells the object's components apart, in the order in which they were shared.</summary>
    public byte ComponentIndex { get; internal set; }

    /// <summary>On the host the client that owns the object; none for what belongs to all.</summary>
    public NetworkConnection? connectionToClient { get; internal set; }

    /// <summary>On a client the line to the host, while the object is in use there.</summary>
    public NetworkConnection? connectionToServer { get; internal set; }

    internal NetworkManager? Network { get; set; }

    protected bool IsServerActive => Network is { IsServerActive: true };

    protected bool IsClientActive => Network is { IsClientActive: true };

    /// <summary>On the client that owns this object, once it is ready to send.</summary>
    protected internal virtual void OnStartLocalPlayer() { }

    /// <summary>On a client, when the line to the host has ended on whichever side.</summary>
    protected internal virtual void OnStopClient() { }

    protected void SendToAll(NetworkCall call, params object?[] arguments)
    {
        if (!IsServerActive)
            Log.Error($"{call.Name} was called without an active server; nothing is sent.");
        else
            Network!.SendToAll(Write(call, arguments));
    }

    /// <summary>Without a connection the object's owner gets it.</summary>
    protected void SendToOne(NetworkCall call, NetworkConnection? connection, params object?[] arguments)
    {
        connection ??= connectionToClient;
        if (!IsServerActive)
            Log.Error($"{call.Name} was called without an active server; nothing is sent.");
        else if (connection == null)
            Log.Error($"{call.Name} has no client to go to; nothing is sent.");
        else
            connection.Send(Write(call, arguments));
    }

    protected void SendCommand(NetworkCall call, params object?[] arguments)
    {
        if (connectionToServer is { IsOpen: true } host)
            host.Send(Write(call, arguments));
        else
            Log.Error($"Command {call.Name} was called without a host; nothing is sent.");
    }

    /// <summary>Whether this process is the host; says in the log which of its functions was called elsewhere.</summary>
    protected bool AssertServer(string function, params Type[] arguments)
    {
        if (!IsServerActive)
            Log.Warning($"[Server] function '{NetworkCall.Describe(GetType(), function, arguments)}' "
                + "called when server was not active");
        return IsServerActive;
    }

    protected bool AssertClient(string function, params Type[] arguments)
    {
        if (!IsClientActive)
            Log.Warning($"[Client] function '{NetworkCall.Describe(GetType(), function, arguments)}' "
                + "called when client was not active");
        return IsClientActive;
    }

    private ReadOnlySpan<byte> Write(NetworkCall call, object?[] arguments)
    {
        var writer = new NetworkWriter();
        writer.WriteByte((byte)MessageKind.Call);
        writer.WriteInt((int)netId);
        writer.WriteByte(ComponentIndex);
        writer.WriteUShort(call.Id);
        call.Write(writer, arguments);
        return writer.Written;
    }
}
