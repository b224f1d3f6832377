using System.Buffers.Binary;
using System.Net.Sockets;

/// <summary>A client that may say anything.</summary>
public sealed class RawLine : IDisposable
{
    private readonly TcpClient line = new();

    public RawLine(int port) => line.Connect("127.0.0.1", port);

    public void Send(params byte[] bytes) => line.GetStream().Write(bytes);

    public void SendMessage(params byte[] message)
    {
        byte[] frame = new byte[4 + message.Length];
        BinaryPrimitives.WriteInt32LittleEndian(frame, message.Length);
        message.CopyTo(frame, 4);
        Send(frame);
    }

    /// <summary>A call to the client's own player, whose number the host gives by the order of arrival.</summary>
    public void Call(int connection, ushort call, params byte[] arguments) => Call(1000 + connection, 0, call, arguments);

    public void Call(int netId, byte component, ushort call, params byte[] arguments) =>
        SendMessage([1, .. BitConverter.GetBytes(netId), component, .. BitConverter.GetBytes(call), .. arguments]);

    public void Dispose() => line.Dispose();
}
