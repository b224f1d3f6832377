using System.IO.Compression;
using VelderSpace;

namespace ME;

// The states that the host sends, so that a client can tell how far the match is.
public sealed partial class ServerSide
{
    private bool hasNewState;
    private byte[]? lastSent;

    public void ResendLastData(NetworkConnection connection)
    {
        if (lastSent != null)
            CompressAndSendState(lastSent);
    }

    private void SendNewState()
    {
        if (!hasNewState)
            return;
        hasNewState = false;
        CompressAndSendState(StreamedMatchWriter.Write(match!));
    }

    private void CompressAndSendState(byte[] state)
    {
        lastSent = state;
        using var packed = new MemoryStream();
        using (var deflate = new DeflateStream(packed, CompressionLevel.Fastest))
            deflate.Write(state);
        clientPlug.LNTStateUpdate(packed.ToArray());
    }
}
