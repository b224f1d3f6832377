namespace VelderSpace;

/// <summary>
/// Brings many bytes from the host to its clients, a small piece each frame, so that the other calls need not wait.
/// </summary>
public sealed class LargeNetworkTransmitter : NetworkBehaviour
{
    public const int defaultBufferSize = 1024;

    private const int LongestPayload = 16 << 20;

    private static readonly NetworkCall prepare = NetworkCall.Of<LargeNetworkTransmitter, int, int>(
        CallKind.ToAll, "RpcPrepareToReceiveBytes", static (to, id, length) => to.Prepare(id, length));

    private static readonly NetworkCall receive = NetworkCall.Of<LargeNetworkTransmitter, int, byte[]?>(
        CallKind.ToAll, "RpcReceiveBytes", static (to, id, fragment) => to.Receive(id, fragment));

    private static readonly NetworkCall prepareOne = NetworkCall.Of<LargeNetworkTransmitter, int>(
        CallKind.ToOne, "RpcPrepareToReceiveBytes_Target", static (to, length) => to.Prepare(to.transmissionId, length));

    private static readonly NetworkCall receiveOne = NetworkCall.Of<LargeNetworkTransmitter, byte[]?>(
        CallKind.ToOne, "RpcReceiveBytes_Target", static (to, fragment) => to.Receive(to.transmissionId, fragment));

    private readonly List<int> serverTransmissionIds = [];
    private readonly Dictionary<int, TransmissionData> clientTransmissionData = [];

    /// <summary>The host counts what it sends; a client's stays 0.</summary>
    private int transmissionId;

    public event Action<int, byte[]>? OnDataComepletelySent;
    public event Action<int, byte[]>? OnDataFragmentSent;
    public event Action<int, byte[]>? OnDataFragmentReceived;
    public event Action<int, byte[]>? OnDataCompletelyReceived;

    public void SendBytesToClients(byte[] data)
    {
        if (!AssertServer(nameof(SendBytesToClients), typeof(byte[])))
            return;
        int id = ++transmissionId;
        StartRoutine(Transmit(id, data, () => true, length => SendToAll(prepare, id, length),
            fragment => SendToAll(receive, id, fragment)));
    }

    /// <summary>A client takes one such payload at a time.</summary>
    public void SendBytesToClient(NetworkConnection connection, byte[] data)
    {
        if (!AssertServer(nameof(SendBytesToClient), typeof(NetworkConnection), typeof(byte[])))
            return;
        StartRoutine(Transmit(++transmissionId, data, () => connection.IsOpen,
            length => SendToOne(prepareOne, connection, length), fragment => SendToOne(receiveOne, connection, fragment)));
    }

    /// <summary>The next host, or the same one after a break, begins anew.</summary>
    protected internal override void OnStopClient() => clientTransmissionData.Clear();

    private IEnumerable<Wait> Transmit(int id, byte[] data, Func<bool> isWanted, Action<int> announce, Action<byte[]> send)
    {
        announce(data.Length);
        yield return Wait.NextFrame;
        serverTransmissionIds.Add(id);
        for (int position = 0; position < data.Length && isWanted() && IsServerActive; position += defaultBufferSize)
        {
            byte[] fragment = data[position..Math.Min(position + defaultBufferSize, data.Length)];
            send(fragment);
            yield return Wait.NextFrame;
            OnDataFragmentSent?.Invoke(id, fragment);
        }
        serverTransmissionIds.Remove(id);
        if (isWanted() && IsServerActive)
            OnDataComepletelySent?.Invoke(id, data);
    }

    private void Prepare(int id, int length)
    {
        if (length is < 1 or > LongestPayload)
            Log.Error($"The host announces a payload of {length} bytes; it is not taken.");
        else
            clientTransmissionData.TryAdd(id, new TransmissionData(new byte[length]));
    }

    private void Receive(int id, byte[]? fragment)
    {
        if (fragment == null || !clientTransmissionData.TryGetValue(id, out TransmissionData? transmission))
            return;
        fragment.CopyTo(transmission.data, transmission.curDataIndex);
        transmission.curDataIndex += fragment.Length;
        OnDataFragmentReceived?.Invoke(id, fragment);
        if (transmission.curDataIndex < transmission.data.Length)
            return;
        clientTransmissionData.Remove(id);
        OnDataCompletelyReceived?.Invoke(id, transmission.data);
    }
}
