/*
 * Reads the fields of one received message from front to back, little-endian. Each method gets its
 * bytes through Next, which checks the remaining length and moves the position. Bytes that don't
 * fit raise NetworkFormatException, for which NetworkManager closes the line.
 */
using System.Buffers.Binary;
using System.Text;

namespace VelderSpace;

/// <summary>Takes out again, in the same order, what <see cref="NetworkWriter"/> has put in.</summary>
public sealed class NetworkReader(ReadOnlyMemory<byte> bytes)
{
    private int position;

    public int Left => bytes.Length - position;

    public bool ReadBool() => Next(1)[0] != 0;

    public byte ReadByte() => Next(1)[0];

    public short ReadShort() => BinaryPrimitives.ReadInt16LittleEndian(Next(2));

    public ushort ReadUShort() => BinaryPrimitives.ReadUInt16LittleEndian(Next(2));

    public int ReadInt() => BinaryPrimitives.ReadInt32LittleEndian(Next(4));

    public long ReadLong() => BinaryPrimitives.ReadInt64LittleEndian(Next(8));

    public float ReadFloat() => BinaryPrimitives.ReadSingleLittleEndian(Next(4));

    public string? ReadText()
    {
        // The prefix is the length plus one: 0 means null, 1 an empty text, 6 a text of five
        // bytes.
        int length = ReadUShort() - 1;
        if (length > NetworkWriter.LongestText)
            throw new NetworkFormatException($"A text of {length} bytes is too long.");
        return length < 0 ? null : Encoding.UTF8.GetString(Next(length));
    }

    public byte[]? ReadBytes()
    {
        uint prefix = (uint)ReadInt();
        if (prefix == 0)
            return null;
        // Compared unsigned, so a prefix of 0xFFFFFFFF counts as 4294967294 bytes and is refused
        // instead of turning negative.
        if (prefix - 1 > (uint)Left)
            throw new NetworkFormatException($"{prefix - 1} bytes are announced, and {Left} are left.");
        return Next((int)(prefix - 1)).ToArray();
    }

    /// <summary>How many elements follow, or -1 for no list at all. More than there are bytes left can't be.</summary>
    public int ReadCount()
    {
        int count = ReadInt();
        // Keeps an array sized by this count from outgrowing the message.
        if (count < -1 || count > Left)
            throw new NetworkFormatException($"{count} elements are announced, and {Left} bytes are left.");
        return count;
    }

    private ReadOnlySpan<byte> Next(int count)
    {
        // Checked before the position moves, so a failed read consumes nothing.
        if (count > Left)
            throw new NetworkFormatException($"{count} bytes are expected, and {Left} are left.");
        ReadOnlySpan<byte> next = bytes.Span.Slice(position, count);
        position += count;
        return next;
    }
}
