/*
 * Speaks the host's wire format over a plain TCP line for tests. A thread of its own listens: it
 * answers the greeting with the version, takes the id that commands need, gathers the pieces of
 * the fixture and notes the other calls under a lock. The test's thread sends with Say and looks
 * at IsReady, IsClosed, Fixture and Heard until what it waits for has come. No command may be sent
 * before IsReady, because each carries that id.
 */
using System.Buffers.Binary;
using System.Net.Sockets;
using System.Reflection;
using ME;
using VelderSpace;

/// <summary>A client of a match host without a game around it: it says what it is told to, and notes what it hears.</summary>
public sealed class MatchClient : IDisposable
{
    /// <summary>
    /// Found by reflection in the static fields of QuonPlayer, so a command is known here by the
    /// name its call has there; an unknown name throws in Say.
    /// </summary>
    private static readonly Dictionary<string, NetworkCall> commands = typeof(QuonPlayer)
        .GetFields(BindingFlags.Static | BindingFlags.NonPublic).Where(static field => field.FieldType == typeof(NetworkCall))
        .Select(static field => (NetworkCall)field.GetValue(null)!).ToDictionary(static call => call.Name);

    private readonly TcpClient line = new();
    private readonly List<(string Call, object?[] Arguments)> heard = [];
    private readonly MemoryStream payload = new();
    private readonly Timer signsOfLife;
    private readonly string? version;
    private int netId, announced;

    /// <param name="version">None as from a game that doesn't tell it.</param>
    public MatchClient(int port, string? version = PlayVersion.Hashes)
    {
        this.version = version;
        NetworkCall.Prepare(typeof(ClientPlug));
        NetworkCall.Prepare(typeof(LargeNetworkTransmitter));
        line.Connect("127.0.0.1", port);
        new Thread(Listen) { IsBackground = true }.Start();
        // An empty message, just a length of 0, goes out once a second as a sign of life.
        signsOfLife = new Timer(_ => Write(new byte[4]), null, 0, 1000);
    }

    public bool IsReady => Volatile.Read(ref netId) != 0;

    public bool IsClosed { get; private set; }

    public byte[]? Fixture { get; private set; }

    /// <summary>What the host has said, apart from signs of life and pieces of states.</summary>
    public List<string> Heard
    {
        get
        {
            lock (heard)
                return [.. heard.Select(static message => message.Call)];
        }
    }

    /// <summary>
    /// Throws if the call hasn't been heard, so wait for it first.
    /// </summary>
    public object?[] Last(string call)
    {
        lock (heard)
            return heard.Last(message => message.Call == call).Arguments;
    }

    public void Say(string command, params object?[] arguments) => Send(1, writer =>
    {
        writer.WriteInt(netId);
        writer.WriteByte(0);
        writer.WriteUShort(commands[command].Id);
        commands[command].Write(writer, arguments);
    });

    public void Introduce(string user, string token, string club = "Club", bool isAgainstBot = false) =>
        Say("InitialPlayerData", user, token, club, GameType.Exhibition, isAgainstBot, 99f);

    /// <summary>Ends its side of the line as a game does. One that is cut at once may take the last words with it.</summary>
    public void Leave()
    {
        Say("UserMsgCancel");
        line.Client.Shutdown(SocketShutdown.Send);
    }

    public void Dispose()
    {
        signsOfLife.Dispose();
        line.Dispose();
    }

    private void Send(byte kind, Action<NetworkWriter> write)
    {
        var writer = new NetworkWriter();
        writer.WriteInt(0);
        writer.WriteByte(kind);
        write(writer);
        byte[] message = writer.ToArray();
        // The length doesn't count its own four bytes, and is filled in when all is written: a
        // kind and three more bytes make eight in all and a length of 4.
        BinaryPrimitives.WriteInt32LittleEndian(message, message.Length - 4);
        Write(message);
    }

    private void Write(byte[] bytes)
    {
        try
        {
            // The timer and the test write from different threads, and the lock keeps their
            // messages whole. A closed line is no error here; Listen is what notes it.
            lock (payload)
                line.GetStream().Write(bytes);
        }
        catch (Exception closed) when (closed is IOException or ObjectDisposedException or InvalidOperationException)
        {
        }
    }

    private void Listen()
    {
        try
        {
            byte[] head = new byte[4];
            while (true)
            {
                line.GetStream().ReadExactly(head);
                byte[] message = new byte[BinaryPrimitives.ReadInt32LittleEndian(head)];
                line.GetStream().ReadExactly(message);
                if (message.Length > 0)
                    Take(new NetworkReader(message));
            }
        }
        catch (Exception closed) when (closed is IOException or ObjectDisposedException or InvalidOperationException)
        {
            IsClosed = true;
        }
    }

    private void Take(NetworkReader reader)
    {
        if (reader.ReadByte() == 2)
        {
            // The version goes out before the id is published, so whoever has seen IsReady knows
            // that it was sent first.
            if (version != null)
                Send(3, writer => writer.WriteText(version));
            Volatile.Write(ref netId, reader.ReadInt());
            return;
        }
        reader.ReadInt();
        byte component = reader.ReadByte();
        NetworkCall call =
            NetworkCall.Find(component == 0 ? typeof(ClientPlug) : typeof(LargeNetworkTransmitter), reader.ReadUShort())!;
        object?[] arguments = call.Read(reader);
        if (component == 2)
            TakePiece(arguments[0]!);
        else if (component == 0 && call.Name != "KeepAlive")
            lock (heard)
                heard.Add((call.Name, arguments));
    }

    private void TakePiece(object piece)
    {
        if (piece is int length)
        {
            // A number announces the length of what follows and starts afresh: with 10 announced,
            // pieces of 6 and 4 bytes complete the fixture at the second.
            announced = length;
            payload.SetLength(0);
            return;
        }
        payload.Write((byte[])piece);
        if (payload.Length == announced)
            Fixture = payload.ToArray();
    }
}
