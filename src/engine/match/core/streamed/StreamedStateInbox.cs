using System.Buffers.Binary;

namespace ME;

/// <summary>States received from a match server, in the order of the match. Only the newest are kept.</summary>
public sealed class StreamedStateInbox
{
    private const int BYTES_BEFORE_NEXTSTATETIME = 4, BYTES_BEFORE_STATE_COUNT = 8, kept = 256;

    private readonly List<byte[]> freshServerStates = new(), serverStates = new();

    public IReadOnlyList<byte[]> States => freshServerStates;

    /// <summary>Of the highlight that the server told about last, from its beginning.</summary>
    public StreamedRecordReader? MinorityReport { get; private set; }

    public void UnsquishMinorityReport(byte[] record) => MinorityReport = new StreamedRecordReader(record);

    /// <summary>False for a record too short to say which state it is.</summary>
    public bool InsertNewlyReceivedState(byte[] record)
    {
        if (record.Length < BYTES_BEFORE_STATE_COUNT + 2)
            return false;
        int index = freshServerStates.FindIndex(known => CountOf(known) >= CountOf(record));
        freshServerStates.Insert(index < 0 ? freshServerStates.Count : index, record);
        if (freshServerStates.Count > kept)
            freshServerStates.RemoveAt(0);
        return true;
    }

    /// <summary>
    /// A state that begins early cuts short the one before it: the last one checked, or else the match's newest.
    /// </summary>
    public bool ValidateServerState(byte[] record, cState newest)
    {
        if (record.Length < BYTES_BEFORE_STATE_COUNT)
            return false;
        float start = StreamedRecordReader.unsquishFloat(record, 0);
        if (!float.IsFinite(start))
            return false;

        if (serverStates is [.., var before])
        {
            float end = StreamedRecordReader.unsquishFloat(before, BYTES_BEFORE_NEXTSTATETIME);
            BinaryPrimitives.WriteSingleLittleEndian(before.AsSpan(BYTES_BEFORE_NEXTSTATETIME), MathF.Min(start, end));
        }
        else
            newest.nextStateTime = MathF.Min(start, newest.nextStateTime);

        serverStates.Add(record);
        if (serverStates.Count > kept)
            serverStates.RemoveAt(0);
        return true;
    }

    private static int CountOf(byte[] record) => StreamedRecordReader.unsquish(record, BYTES_BEFORE_STATE_COUNT);
}
