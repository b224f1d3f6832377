namespace VelderSpace;

/// <summary>The line to one other process: to a client on the host, to the host on a client.</summary>
public abstract class NetworkConnection
{
    public abstract int connectionId { get; }

    public abstract string address { get; }

    public abstract bool IsOpen { get; }

    /// <summary>Hands one message over; it arrives whole, after all that were sent before it.</summary>
    public abstract void Send(ReadOnlySpan<byte> message);

    public abstract void Disconnect();
}
