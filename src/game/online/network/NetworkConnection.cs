using System.Buffers.Binary;
using System.Net.Sockets;
using System.Threading.Channels;

namespace VelderSpace;

/// <summary>
/// The line to one other process: to a client on the host, to the host on a client. Whole messages with their length
/// in front; an empty one only says that the other side is still there.
/// </summary>
public sealed class NetworkConnection
{
    public const int LongestMessage = 1 << 20;

    private const int MostUnsentBytes = 16 << 20;
    private const int MostWaitingMessages = 32;

    private const int SignsOfLifeInSilence = 5;

    private static readonly TimeSpan longestFarewell = TimeSpan.FromSeconds(5);

    private readonly NetworkStream stream;
    private readonly int longestReceived;
    private readonly Timer signsOfLife;
    private readonly Channel<byte[]> received = Channel.CreateBounded<byte[]>(MostWaitingMessages);
    private readonly Channel<byte[]> unsent = Channel.CreateUnbounded<byte[]>();
    private int unsentBytes;
    private volatile bool isOpen = true;

    internal NetworkConnection(Socket socket, int connectionId, int longestReceived = LongestMessage)
    {
        socket.NoDelay = true;
        stream = new NetworkStream(socket, ownsSocket: true);
        address = socket.RemoteEndPoint?.ToString() ?? "";
        this.connectionId = connectionId;
        this.longestReceived = longestReceived;
        signsOfLife = new Timer(_ => Queue([]), null, TimeSpan.Zero, LongestSilence / SignsOfLifeInSilence);
        Task.Run(ReadAll);
        Task.Run(WriteAll);
    }

    /// <summary>A line on which nothing comes for so long is cut, though neither side has closed it.</summary>
    internal static TimeSpan LongestSilence { get; set; } = TimeSpan.FromSeconds(10);

    public int connectionId { get; }

    public string address { get; }

    /// <summary>The other side's; none before it is told, and from a program that doesn't tell.</summary>
    public string? Version { get; internal set; }

    public bool IsOpen => isOpen;

    /// <summary>What the other side did wrong, when that closed the line.</summary>
    internal string? Fault { get; private set; }

    /// <summary>Closed, and everything that came before is delivered.</summary>
    internal bool IsFinished => !isOpen && (isDismissed || received.Reader.Completion.IsCompleted);

    private bool isDismissed;

    /// <summary>Hands one message over; it arrives whole, after all that were sent before it.</summary>
    public void Send(ReadOnlySpan<byte> message)
    {
        if (message.Length is 0 or > LongestMessage)
            throw new ArgumentException($"A message of {message.Length} bytes can't be sent; 1 to {LongestMessage} are allowed.");
        Queue(message);
    }

    /// <summary>What was sent before still arrives; what comes from the other side is no longer heard.</summary>
    public void Disconnect()
    {
        if (isDismissed)
            return;
        isDismissed = true;
        isOpen = false;
        unsent.Writer.TryComplete();
        Task.Delay(longestFarewell).ContinueWith(_ => Break());
    }

    internal bool TryReceive(out byte[] message)
    {
        message = [];
        return !isDismissed && received.Reader.TryRead(out message!);
    }

    private void Queue(ReadOnlySpan<byte> message)
    {
        // Too much means that nobody takes the messages at the other end.
        if (Interlocked.Add(ref unsentBytes, message.Length) > MostUnsentBytes)
        {
            Break();
            return;
        }
        byte[] frame = new byte[4 + message.Length];
        BinaryPrimitives.WriteInt32LittleEndian(frame, message.Length);
        message.CopyTo(frame.AsSpan(4));
        unsent.Writer.TryWrite(frame);
    }

    private async Task ReadAll()
    {
        byte[] head = new byte[4];
        using var silence = new CancellationTokenSource();
        try
        {
            while (true)
            {
                silence.CancelAfter(LongestSilence);
                await stream.ReadExactlyAsync(head, silence.Token);
                int length = BinaryPrimitives.ReadInt32LittleEndian(head);
                if (length == 0)
                    continue;
                if (length < 0 || length > longestReceived)
                {
                    Fault = $"A message of {(uint)length} bytes is announced; {longestReceived} are allowed.";
                    break;
                }
                byte[] message = new byte[length];
                await stream.ReadExactlyAsync(message, silence.Token);
                // The frame loop may be busy with loading a match, and takes its messages afterwards.
                silence.CancelAfter(Timeout.Infinite);
                if (isOpen)
                    await received.Writer.WriteAsync(message);
            }
        }
        catch (Exception exception) when (exception is IOException or OperationCanceledException or ObjectDisposedException
                                              or ChannelClosedException)
        {
        }
        Break();
    }

    private async Task WriteAll()
    {
        try
        {
            await foreach (byte[] frame in unsent.Reader.ReadAllAsync())
            {
                await stream.WriteAsync(frame);
                Interlocked.Add(ref unsentBytes, 4 - frame.Length);
            }
            // The other side reads to the end and then closes too.
            stream.Socket.Shutdown(SocketShutdown.Send);
        }
        catch (Exception exception) when (exception is IOException or SocketException or ObjectDisposedException)
        {
            Break();
        }
    }

    private void Break()
    {
        isOpen = false;
        signsOfLife.Dispose();
        unsent.Writer.TryComplete();
        received.Writer.TryComplete();
        stream.Dispose();
    }
}
