/*
 * Sends one fixture as a two-byte id followed by the bytes that WireTable makes of it, and reads
 * the two back in that order.
 */
using VelderSpace;

/// <summary>The match that the host plays, as its clients get it.</summary>
public sealed class FixtureMessage
{
    private static readonly ushort id = NetworkCall.Identity(nameof(FixtureMessage));

    public FixtureInformation? fixture;

    public byte[] ToBytes()
    {
        var writer = new NetworkWriter();
        writer.WriteUShort(id);
        WireTable.Put(writer, fixture);
        return writer.ToArray();
    }

    public static FixtureMessage Read(byte[] bytes)
    {
        var reader = new NetworkReader(bytes);
        // Moves past the two id bytes, so that the fixture is read from its own start.
        reader.ReadUShort();
        return new FixtureMessage { fixture = WireTable.Take<FixtureInformation?>(reader) };
    }
}
