/*
 * Turns values into bytes and back through a pair of delegates per type, kept in one shared
 * dictionary. Put and Take choose the pair by the declared type and write no type tag, so the
 * reader has to ask for the same types in the same order as the writer. The static constructor
 * adds the listed records; Find derives enums, arrays and lists when they are first asked for. A
 * record looks up the forms of its fields only while it is written or read, so records can refer
 * to one another whatever their order in the list.
 */
using System.Collections;
using System.Reflection;

namespace VelderSpace;

/// <summary>
/// How every value that an online match sends is put into bytes and taken out again. Host and clients must use the same
/// table; a record's fields travel in the order that <see cref="WireTable"/>'s list of records gives.
/// </summary>
public static partial class WireTable
{
    private delegate void Write(NetworkWriter writer, object? value);

    private delegate object? Read(NetworkReader reader);

    private readonly record struct Form(Write Write, Read Read);

    /// <summary>
    /// For a field declared as object only its presence travels: the reader gets a new, empty
    /// object or null.
    /// </summary>
    [OutlivesMatch]
    private static readonly Dictionary<Type, Form> forms = new()
    {
        [typeof(bool)] = new((w, value) => w.WriteBool((bool)value!), r => r.ReadBool()),
        [typeof(byte)] = new((w, value) => w.WriteByte((byte)value!), r => r.ReadByte()),
        [typeof(short)] = new((w, value) => w.WriteShort((short)value!), r => r.ReadShort()),
        [typeof(int)] = new((w, value) => w.WriteInt((int)value!), r => r.ReadInt()),
        [typeof(long)] = new((w, value) => w.WriteLong((long)value!), r => r.ReadLong()),
        [typeof(float)] = new((w, value) => w.WriteFloat((float)value!), r => r.ReadFloat()),
        [typeof(string)] = new((w, value) => w.WriteText((string?)value), r => r.ReadText()),
        [typeof(byte[])] = new((w, value) => w.WriteBytes((byte[]?)value), r => r.ReadBytes()),
        [typeof(object)] = new((w, value) => w.WriteBool(value != null), r => r.ReadBool() ? new object() : null),
        [typeof(cTactics.TacticsOption)] = new(
            (w, value) => w.WriteByte(((cTactics.TacticsOption)value!).value), r => new cTactics.TacticsOption(r.ReadByte())),
        [typeof(cTactics.TacticsRole)] = new(
            (w, value) => w.WriteInt(((cTactics.TacticsRole)value!).value), r => new cTactics.TacticsRole(r.ReadInt())),
    };

    static WireTable()
    {
        // All records get their form before any field is looked up, since a field may be of a
        // record listed further down, for which Find would throw.
        foreach ((Type record, string fields) in records)
            forms[record] = OfRecord(record, fields.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        // Asked for by name, so that a field of a type without a form shows at the start and not in a match.
        foreach ((Type record, string fields) in records)
        {
            foreach (string field in fields.Split(' ', StringSplitOptions.RemoveEmptyEntries))
                Find(Field(record, field).FieldType);
        }
    }

    public static void Put<T>(NetworkWriter writer, T value) => Find(typeof(T)).Write(writer, value);

    public static T Take<T>(NetworkReader reader) => (T)Find(typeof(T)).Read(reader)!;

    internal static void Put(NetworkWriter writer, Type type, object? value) => Find(type).Write(writer, value);

    internal static object? Take(NetworkReader reader, Type type) => Find(type).Read(reader);

    private static Form Find(Type type)
    {
        // Deriving a list calls Find again for its element, which works because a thread may enter
        // a lock that it already holds. The delegates themselves run outside the lock.
        lock (forms)
        {
            if (!forms.TryGetValue(type, out Form form))
                forms[type] = form = Derive(type);
            return form;
        }
    }

    private static Form Derive(Type type)
    {
        // An enum travels as four bytes whatever its underlying type; a value beyond the range of
        // int throws on writing.
        if (type.IsEnum)
            return new((w, value) => w.WriteInt(Convert.ToInt32(value)), r => Enum.ToObject(type, r.ReadInt()));
        // A byte[] doesn't get here, as it has a form of its own with another way to count.
        if (type.IsArray)
            return OfList(type, type.GetElementType()!, static (_, element, count) => Array.CreateInstance(element, count));
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
            return OfList(type, type.GetGenericArguments()[0], static (list, _, _) => (IList)Activator.CreateInstance(list)!);
        throw new ArgumentException($"{type} has no form that an online match can send. Add it to the table of records.");
    }

    private static Form OfList(Type type, Type element, Func<Type, Type, int, IList> make)
    {
        Form each = Find(element);
        return new(Write, Read);

        void Write(NetworkWriter writer, object? value)
        {
            var list = (IList?)value;
            // Null is sent as -1 and an empty list as 0, so the two stay distinct. Three ints take
            // 4 + 3 * 4 = 16 bytes.
            writer.WriteInt(list?.Count ?? -1);
            if (list == null)
                return;
            foreach (object? item in list)
                each.Write(writer, item);
        }

        object? Read(NetworkReader reader)
        {
            int count = reader.ReadCount();
            if (count < 0)
                return null;
            IList list = make(type, element, count);
            for (int i = 0; i < count; i++)
            {
                object? item = each.Read(reader);
                // An array already has its full length and would throw on Add; a List starts empty
                // and has no slots to set.
                if (list.IsFixedSize)
                    list[i] = item;
                else
                    list.Add(item);
            }
            return list;
        }
    }

    private static Form OfRecord(Type record, string[] names)
    {
        FieldInfo[] fields = [.. names.Select(name => Field(record, name))];
        return new(Write, Read);

        void Write(NetworkWriter writer, object? value)
        {
            writer.WriteBool(value != null);
            if (value == null)
                return;
            // The field's declared type decides, so what a derived object adds to it is not sent.
            foreach (FieldInfo field in fields)
                Find(field.FieldType).Write(writer, field.GetValue(value));
        }

        object? Read(NetworkReader reader)
        {
            if (!reader.ReadBool())
                return null;
            // Needs a parameterless constructor. The value is held as an object, so that SetValue
            // also works on a struct, by changing its box.
            object value = Activator.CreateInstance(record)!;
            foreach (FieldInfo field in fields)
                field.SetValue(value, Find(field.FieldType).Read(reader));
            return value;
        }
    }

    private static FieldInfo Field(Type record, string name) =>
        record.GetField(name) ?? throw new ArgumentException($"{record} has no field \"{name}\" to send.");
}
