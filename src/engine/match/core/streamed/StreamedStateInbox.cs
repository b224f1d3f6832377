using System.Buffers.Binary;

namespace ME;

/// <summary>States received from a match server, in the order of the match. Only the newest are kept.</summary>
public sealed class StreamedStateInbox
{
    const int BYTES_BEFORE_STATE_COUNT = 8, kept = 256;

    readonly List<byte[]> freshServerStates = new();

    public IReadOnlyList<byte[]> States => freshServerStates;

    /// <summary>False for a record too short to say which state it is.</summary>
    public bool InsertNewlyReceivedState(byte[] record)
    {
        if (record.Length < BYTES_BEFORE_STATE_COUNT + 2) return false;
        var index = freshServerStates.FindIndex(known => countOf(known) >= countOf(record));
        freshServerStates.Insert(index < 0 ? freshServerStates.Count : index, record);
        if (freshServerStates.Count > kept) freshServerStates.RemoveAt(0);
        return true;
    }

    static int countOf(byte[] record) => BinaryPrimitives.ReadUInt16BigEndian(record.AsSpan(BYTES_BEFORE_STATE_COUNT));
}
