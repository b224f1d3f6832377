/*
 * Walks a byte array from front to back with one shared position, squishIdx. The instance methods
 * all get their bytes through Take, which checks the length and moves the position, so calls must
 * come in the order in which StreamedRecordWriter wrote the values. Larger values are built from
 * smaller reads, and lists go through Many after their count is read. unsquishDictionary reads a
 * key, a type code and a value for each entry, and needs the match to turn player numbers into
 * players.
 */
using System.Buffers.Binary;
using System.Text;

namespace ME;

/// <summary>
/// Reads the compact form in which a match server sends engine states. A record that is too short is refused.
/// Whole numbers are big-endian, floats little-endian.
/// </summary>
public sealed class StreamedRecordReader(byte[] record)
{
    /// <summary>
    /// Offset of the next unread byte. A refused Take leaves it where it was, but parts of a larger
    /// value read before that stay consumed.
    /// </summary>
    public int squishIdx;

    /// <summary>
    /// In a record of 10 bytes with squishIdx at 8, a length of 2 passes and 4 is refused. A length
    /// of 0 gives an empty span, even at the very end.
    /// </summary>
    private ReadOnlySpan<byte> Take(int length)
    {
        if (length < 0 || squishIdx + length > record.Length)
            throw new InvalidDataException(
                $"The record ends at byte {record.Length}, but {length} more are needed at {squishIdx}.");
        Span<byte> bytes = record.AsSpan(squishIdx, length);
        squishIdx += length;
        return bytes;
    }

    /// <summary>
    /// The static forms look at an offset without moving any position. On a short record they throw
    /// ArgumentOutOfRangeException, not InvalidDataException, so callers check the length first.
    /// </summary>
    public static int unsquish(byte[] record, int offset) => BinaryPrimitives.ReadUInt16BigEndian(record.AsSpan(offset));
    public static float unsquishHalf(byte[] record, int offset) => unsquish(record, offset) / 100f;
    public static float unsquishFloat(byte[] record, int offset) =>
        BinaryPrimitives.ReadSingleLittleEndian(record.AsSpan(offset));

    public int unsquish() => BinaryPrimitives.ReadUInt16BigEndian(Take(2));
    public byte unsquishByte() => Take(1)[0];
    /// <summary>
    /// Only 1 is true, so 2 reads as false, whereas unsquishHomeAway takes any byte but 0 as AWAY.
    /// </summary>
    public bool unsquishBool() => unsquishByte() == 1;
    public TeamID unsquishHomeAway() => unsquishByte() != 0 ? TeamID.AWAY : TeamID.HOME;
    public float unsquishFloat() => BinaryPrimitives.ReadSingleLittleEndian(Take(4));
    public float unsquishHalf() => unsquish() / 100f;
    /// <summary>
    /// One byte in half steps: 0 is -64, 128 is 0 and 255 is 63.5.
    /// </summary>
    public float unsquishCoord() => unsquishByte() * 0.5f - 64f;
    public float oldUnsquishCoord() => unsquish() * 0.01f - 100f;

    public v3d unsquishV2d()
    {
        // The first byte holds the sixteenths of both axes, x in the high half. Bytes 132, 138 and
        // 100 give x = 8/16 + 138 - 128 = 10.5 and y = 4/16 + 100 - 128 = -27.75.
        byte fractions = unsquishByte();
        return new v3d((fractions >> 4) / 16f + unsquishByte() - 128f, (fractions & 15) / 16f + unsquishByte() - 128f, 0f);
    }

    public v3d unsquishV3d()
    {
        v3d point = unsquishV2d();
        return new v3d(point.vx, point.vy, unsquishCoord());
    }

    /// <summary>
    /// The size is the number of bytes that one item takes. The count is read while the arguments
    /// are evaluated, so squishIdx already stands at the first item here.
    /// </summary>
    private T[] Many<T>(int count, int size, Func<T> read)
    {
        // Checked before anything is reserved: the count comes from outside.
        if (squishIdx + count * size > record.Length)
            throw new InvalidDataException($"A list of {count} does not fit into the record.");
        var items = new T[count];
        for (int i = 0; i < count; i++)
            items[i] = read();
        return items;
    }

    public int[] unsquishIntArr() => Many(unsquish(), 2, unsquish);
    public float[] unsquishFloatArr() => Many(unsquish(), 4, unsquishFloat);
    public string unsquishString() => Encoding.ASCII.GetString(Take(unsquish()));

    public cPlayerID unsquishPlayerID()
    {
        // Read in a statement of its own, because the number comes before the side in the record.
        byte number = unsquishByte();
        return new cPlayerID(number, unsquishHomeAway());
    }

    /// <summary>
    /// The count is one byte here, while the other lists use two.
    /// </summary>
    public cPlayerID[] unsquishPlayerIDArr() => Many(unsquishByte(), 2, unsquishPlayerID);

    public cRange unsquishRange()
    {
        float from = unsquishFloat();
        // The third argument is fixed, as the record holds just the two bounds.
        return new cRange(from, unsquishFloat(), 1f);
    }

    public cFoul unsquishFoul(cMatch match)
    {
        cPlayer tackled = playerOf(match, unsquishPlayerID());
        cPlayer tackler = playerOf(match, unsquishPlayerID());
        return new cFoul { tackledPlayer = tackled, tackler = tackler, type = (tackleTypes)unsquishByte() };
    }

    public static cPlayer playerOf(cMatch match, cPlayerID id)
    {
        PlayerDictionary players = match.teams[id.team].playerCache;
        return players.ContainsKey(id.playerNum)
            ? players[id.playerNum]
            : throw new InvalidDataException($"The record names player {id.playerNum} of {id.team}, who is not in the squad.");
    }

    /// <summary>None for a map without entries.</summary>
    public ESI? unsquishDictionary(cMatch match)
    {
        int count = unsquish();
        if (count == 0)
            return null;
        var info = new ESI();
        for (int i = 0; i < count; i++)
        {
            string key = unsquishString();
            // The type code is read before the value, as the call evaluates it first. If a key
            // comes twice, the later value replaces the earlier one.
            info.Set(key, UnsquishValue((eInfoDictionaryTypes)unsquish(), match));
        }
        return info;
    }

    /// <summary>
    /// Null takes no bytes. The kinds that end in Type are widened to int, the form in which ESI
    /// keeps enumerations. Int and any code without an arm of its own are read as a two-byte
    /// number.
    /// </summary>
    private object? UnsquishValue(eInfoDictionaryTypes type, cMatch match) => type switch
    {
        eInfoDictionaryTypes.Null => null,
        eInfoDictionaryTypes.Bool => unsquishBool(),
        eInfoDictionaryTypes.IntArr => unsquishIntArr(),
        eInfoDictionaryTypes.IntList => unsquishIntArr().ToList(),
        eInfoDictionaryTypes.Float => unsquishFloat(),
        eInfoDictionaryTypes.FloatArr => unsquishFloatArr(),
        eInfoDictionaryTypes.String => unsquishString(),
        eInfoDictionaryTypes.v2d => unsquishV2d(),
        eInfoDictionaryTypes.v3d => unsquishV3d(),
        eInfoDictionaryTypes.cPlayerID => unsquishPlayerID(),
        eInfoDictionaryTypes.cPlayerIDArr => unsquishPlayerIDArr(),
        eInfoDictionaryTypes.cFoul => unsquishFoul(match),
        eInfoDictionaryTypes.cRange => unsquishRange(),
        eInfoDictionaryTypes.fkType or eInfoDictionaryTypes.gkType
            or eInfoDictionaryTypes.kkType or eInfoDictionaryTypes.celebType => (int)unsquishByte(),
        _ => unsquish(),
    };
}
