using System.Buffers.Binary;
using System.Text;

namespace VelderSpace;

/// <summary>Puts plain values into the bytes that both sides of an online match agree on, lowest byte first.</summary>
public sealed class NetworkWriter
{
    public const int LongestText = 32767;

    private byte[] bytes = new byte[256];

    public int Length { get; private set; }

    public ReadOnlySpan<byte> Written => bytes.AsSpan(0, Length);

    public void Clear() => Length = 0;

    public void WriteBool(bool value) => Next(1)[0] = value ? (byte)1 : (byte)0;

    public void WriteByte(byte value) => Next(1)[0] = value;

    public void WriteShort(short value) => BinaryPrimitives.WriteInt16LittleEndian(Next(2), value);

    public void WriteUShort(ushort value) => BinaryPrimitives.WriteUInt16LittleEndian(Next(2), value);

    public void WriteInt(int value) => BinaryPrimitives.WriteInt32LittleEndian(Next(4), value);

    public void WriteLong(long value) => BinaryPrimitives.WriteInt64LittleEndian(Next(8), value);

    public void WriteFloat(float value) => BinaryPrimitives.WriteSingleLittleEndian(Next(4), value);

    /// <summary>The length counts one more than there is, so that 0 can stand for no text at all.</summary>
    public void WriteText(string? value)
    {
        if (value == null)
        {
            WriteUShort(0);
            return;
        }
        int length = Encoding.UTF8.GetByteCount(value);
        if (length > LongestText)
            throw new ArgumentException($"A text of {length} bytes is too long to send; {LongestText} are allowed.");
        WriteUShort((ushort)(length + 1));
        Encoding.UTF8.GetBytes(value, Next(length));
    }

    /// <summary>The length counts one more than there is, so that 0 can stand for no bytes at all.</summary>
    public void WriteBytes(byte[]? value)
    {
        WriteInt(value == null ? 0 : value.Length + 1);
        value?.CopyTo(Next(value.Length));
    }

    public byte[] ToArray() => Written.ToArray();

    private Span<byte> Next(int count)
    {
        if (Length + count > bytes.Length)
            Array.Resize(ref bytes, Math.Max(bytes.Length * 2, Length + count));
        Span<byte> next = bytes.AsSpan(Length, count);
        Length += count;
        return next;
    }
}
