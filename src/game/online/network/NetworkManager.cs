namespace VelderSpace;

/// <summary>
/// Makes this process a match host or a client of one. Everything it reports arrives on the main thread, from the frame
/// loop.
/// </summary>
public abstract partial class NetworkManager : Component
{
    private const int MostMessagesAFrame = 100;

    /// <summary>More of them from one line say nothing new, and would only fill the log.</summary>
    private const int MostLoggedErrors = 20;

    private readonly Dictionary<uint, NetworkBehaviour[]> shared = [];
    private readonly Dictionary<NetworkConnection, int> errors = [];

    /// <summary>The host that a client connects to; on a host the address of this machine that it answers on.</summary>
    public string networkAddress { get; set; } = "127.0.0.1";

    public ushort networkPort { get; set; }

    public int maxConnections { get; set; } = 100;

    /// <summary>Each side hears the other's before the first call. What follows from a difference is not decided here.</summary>
    public virtual string Version => "";

    /// <summary>Makes the object that stands for one client: on the host for each of them, on a client for itself.</summary>
    protected abstract NetworkBehaviour CreatePlayer();

    /// <summary>Gives an object's components the identity that they have on every side.</summary>
    protected void Share(uint netId, params NetworkBehaviour[] components)
    {
        for (int i = 0; i < components.Length; i++)
        {
            NetworkCall.Prepare(components[i].GetType());
            components[i].netId = netId;
            components[i].ComponentIndex = (byte)i;
            components[i].Network = this;
        }
        shared[netId] = components;
    }

    protected override void OnUpdate()
    {
        UpdateServer();
        UpdateClient();
    }

    protected override void OnDestroyed()
    {
        StopClient();
        StopServer();
    }

    private void Deliver(NetworkConnection from, bool toHost)
    {
        for (int i = 0; i < MostMessagesAFrame && from.TryReceive(out byte[] message); i++)
        {
            try
            {
                Deliver(from, new NetworkReader(message), toHost);
            }
            catch (NetworkFormatException exception)
            {
                Log.Error($"{from.address} sent what can't be read, and is disconnected. {exception.Message}");
                from.Disconnect();
            }
        }
    }

    private void Deliver(NetworkConnection from, NetworkReader reader, bool toHost)
    {
        var kind = (MessageKind)reader.ReadByte();
        if (kind == MessageKind.OwnPlayer && !toHost)
        {
            uint own = (uint)reader.ReadInt();
            if (reader.Left > 0)
                ExchangeVersions(from, reader.ReadText());
            StartPlayer(from, own);
            return;
        }
        if (kind == MessageKind.Version && toHost)
        {
            from.Version = reader.ReadText();
            return;
        }
        if (kind != MessageKind.Call)
        {
            Refuse(from, $"A message of the kind {(byte)kind} is unknown.");
            return;
        }
        uint netId = (uint)reader.ReadInt();
        byte component = reader.ReadByte();
        ushort id = reader.ReadUShort();
        NetworkBehaviour? target = shared.GetValueOrDefault(netId)?.ElementAtOrDefault(component);
        NetworkCall? call = target == null ? null : NetworkCall.Find(target.GetType(), id);
        if (call == null)
            Refuse(from, $"There is no call {id} on the component {component} of object {netId}.");
        else if (call.Kind == CallKind.Command && !toHost)
            Refuse(from, $"Command {call.Name} called on client.");
        else if (call.Kind != CallKind.Command && toHost)
            Refuse(from, $"{(call.Kind == CallKind.ToAll ? "RPC" : "TargetRPC")} {call.Name} called on server.");
        else if (toHost && target!.connectionToClient != from)
            Refuse(from, $"Command {call.Name} was called for another's player.");
        else
            Handle(call, target!, call.Read(reader));
    }

    private void ExchangeVersions(NetworkConnection host, string? hosts)
    {
        host.Version = hosts;
        var writer = new NetworkWriter();
        writer.WriteByte((byte)MessageKind.Version);
        writer.WriteText(Version);
        host.Send(writer.Written);
    }

    private static void Handle(NetworkCall call, NetworkBehaviour target, object?[] arguments)
    {
        if (target.IsAlive)
            Guard.Run(target, () => call.Handle(target, arguments));
    }

    private void Refuse(NetworkConnection from, string reason)
    {
        int count = errors[from] = errors.GetValueOrDefault(from) + 1;
        if (count <= MostLoggedErrors)
            Log.Error(reason);
        if (count == MostLoggedErrors)
            Log.Error($"{from.address} goes on like this; further errors of this line are not shown.");
    }
}
