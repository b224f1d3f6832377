/*
 * Builds a record in memory, value after value, and hands it out with ToArray. Everything ends up
 * in one growing stream, so the order of the calls is the layout. Fractions are scaled and rounded
 * to whole numbers by Within, while squishFloat keeps all four bytes. For a map, TypeOf decides
 * whether and under which code a value is sent, and SquishValue then writes it; the two must know
 * the same types.
 */
using System.Buffers.Binary;
using System.Text;

namespace ME;

/// <summary>Writes what <see cref="StreamedRecordReader"/> reads. Points lose all below a sixteenth of a metre.</summary>
public sealed class StreamedRecordWriter
{
    private readonly MemoryStream record = new();

    public byte[] ToArray() => record.ToArray();

    /// <summary>
    /// High byte first. Only the low 16 bits go out, so the range is 0 to 65535; 70000 would come
    /// back as 4464.
    /// </summary>
    public void squish(int value)
    {
        squishByte(value >> 8);
        squishByte(value);
    }

    public void squishByte(int value) => record.WriteByte((byte)value);

    public void squishHomeAway(TeamID side) => squishByte(side == TeamID.AWAY ? 1 : 0);

    public void squishFloat(float value)
    {
        Span<byte> bytes = stackalloc byte[4];
        BinaryPrimitives.WriteSingleLittleEndian(bytes, value);
        record.Write(bytes);
    }

    /// <summary>
    /// Hundredths in two bytes: 12.34 is sent as 1234. Values below 0 become 0 and the most is
    /// 655.35.
    /// </summary>
    public void squishHalf(float value) => squish(Within(value * 100f, 65535));

    public void squishV2d(v3d point)
    {
        // Twelve bits for each axis, from -128 to 127.9375. An x of 10.5 becomes 138.5 * 16 =
        // 2216, which splits into 138 whole steps and 8 sixteenths.
        int x = Within((point.vx + 128f) * 16f, 4095), y = Within((point.vy + 128f) * 16f, 4095);
        squishByte((x & 15) << 4 | y & 15);
        squishByte(x >> 4);
        squishByte(y >> 4);
    }

    public void squishV3d(v3d point)
    {
        squishV2d(point);
        squishByte(Within((point.vz + 64f) * 2f, 255));
    }

    public void squishPlayerID(cPlayerID id)
    {
        squishByte(id.playerNum);
        squishHomeAway(id.team);
    }

    /// <summary>What has no form is left out; such entries matter only to the machine that made them.</summary>
    public void squishDictionary(ESI? info)
    {
        // Filtered before counting, so that the count fits what follows. A missing map and one
        // with nothing to send both give 0, which is read back as null.
        List<KeyValuePair<string, object?>> entries = info?.Where(entry => TypeOf(entry.Value) != null).ToList() ?? [];
        squish(entries.Count);
        foreach ((string key, object? value) in entries)
        {
            SquishString(key);
            // The code is the place of the name in the enumeration, so reordering the names there
            // changes the format.
            squish((int)TypeOf(value)!);
            SquishValue(value);
        }
    }

    /// <summary>
    /// Clamping keeps a value beyond the range at its edge; cut to its low bits instead, 256 in one
    /// byte would turn into 0.
    /// </summary>
    private static int Within(float value, int most) => (int)Math.Clamp(MathF.Round(value), 0f, most);

    /// <summary>
    /// A null result means that the entry is dropped, while a null value has a code of its own. One
    /// player without a positive number drops a whole array, but an empty array passes. A type
    /// added here needs a case in SquishValue too, or the reader loses its place.
    /// </summary>
    private static eInfoDictionaryTypes? TypeOf(object? value) => value switch
    {
        null => eInfoDictionaryTypes.Null,
        bool => eInfoDictionaryTypes.Bool,
        int => eInfoDictionaryTypes.Int,
        int[] => eInfoDictionaryTypes.IntArr,
        List<int> => eInfoDictionaryTypes.IntList,
        float => eInfoDictionaryTypes.Float,
        float[] => eInfoDictionaryTypes.FloatArr,
        string => eInfoDictionaryTypes.String,
        v3d => eInfoDictionaryTypes.v3d,
        cPlayerID { playerNum: > 0 } => eInfoDictionaryTypes.cPlayerID,
        cPlayerID[] players when players.All(player => player is { playerNum: > 0 }) => eInfoDictionaryTypes.cPlayerIDArr,
        cRange => eInfoDictionaryTypes.cRange,
        _ => null,
    };

    private void SquishValue(object? value)
    {
        switch (value)
        {
            case bool flag: squishByte(flag ? 1 : 0); break;
            case int number: squish(number); break;
            case int[] numbers: SquishAll(numbers); break;
            case List<int> numbers: SquishAll(numbers); break;
            case float number: squishFloat(number); break;
            case float[] numbers:
                squish(numbers.Length);
                foreach (float number in numbers)
                    squishFloat(number);
                break;
            case string text: SquishString(text); break;
            case v3d point: squishV3d(point); break;
            case cPlayerID id: squishPlayerID(id); break;
            case cPlayerID[] ids:
                // One byte, as unsquishPlayerIDArr expects, so the array may hold at most 255.
                squishByte(ids.Length);
                foreach (cPlayerID id in ids)
                    squishPlayerID(id);
                break;
            case cRange range:
                squishFloat(range.min);
                squishFloat(range.max);
                break;
        }
    }

    private void SquishAll(IReadOnlyCollection<int> numbers)
    {
        squish(numbers.Count);
        foreach (int number in numbers)
            squish(number);
    }

    private void SquishString(string text)
    {
        // ASCII gives one byte for each char, with a question mark for those it lacks, so the
        // length of the text is also the number of bytes.
        squish(text.Length);
        record.Write(Encoding.ASCII.GetBytes(text));
    }
}
