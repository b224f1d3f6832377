/*
 * Ties a number, the same in each process, to a typed handler, so that a call can travel as an id
 * and its bare arguments. A component class makes its calls through Of, whose constructor builds
 * the signature, hashes it to an id and enters the call in one table shared by the process. The
 * sender uses Write; the receiver uses Find, Read and then Handle. Prepare must have run for a
 * class before Find can know its calls.
 */
using System.Runtime.CompilerServices;

namespace VelderSpace;

/// <summary>
/// One thing that host and client can tell each other: its name, the types of its arguments and what it does where it
/// arrives. Both sides know it by a number made of exactly these words.
/// </summary>
public sealed class NetworkCall
{
    /// <summary>
    /// These words go into the hash, so host and client must have the same ones; changing one
    /// changes the id of each call that uses it.
    /// </summary>
    private static readonly Dictionary<Type, string> words = new()
    {
        [typeof(void)] = "none",
        [typeof(int)] = "int32",
        [typeof(float)] = "float32",
        [typeof(bool)] = "boolean",
        [typeof(string)] = "text",
        [typeof(byte[])] = "bytes",
        [typeof(int[])] = "int32s",
        [typeof(object)] = "object",
        [typeof(NetworkConnection)] = "connection",
    };

    private static readonly Dictionary<ushort, NetworkCall> all = [];

    private readonly Type owner;
    private readonly Type[] arguments;
    private readonly Action<NetworkBehaviour, object?[]> handle;

    /// <summary>
    /// Making the same call twice fails, because equal signatures give equal ids; a call is
    /// therefore made once and kept.
    /// </summary>
    private NetworkCall(CallKind kind, Type owner, string name, Type[] arguments, Action<NetworkBehaviour, object?[]> handle)
    {
        (Kind, Name) = (kind, name);
        (this.owner, this.arguments, this.handle) = (owner, arguments, handle);
        // A ToOne call has the connection in its signature only. With one int argument it is
        // described as (connection,int32), yet just the int is written and read.
        Signature = Describe(owner, name, kind == CallKind.ToOne ? [typeof(NetworkConnection), .. arguments] : arguments);
        Id = Identity(Signature);
        // Class constructors run on whichever thread first touches the class, so the table needs
        // the lock.
        lock (all)
        {
            if (!all.TryAdd(Id, this))
                throw new InvalidOperationException($"{Signature} has the same number as {all[Id].Signature}. Rename one.");
        }
    }

    public CallKind Kind { get; }

    public string Name { get; }

    public string Signature { get; }

    public ushort Id { get; }

    public static NetworkCall Of<T>(CallKind kind, string name, Action<T> handle) where T : NetworkBehaviour =>
        new(kind, typeof(T), name, [], (target, _) => handle((T)target));

    /// <summary>
    /// The casts undo the boxing done for the untyped array; they hold because Read fills it in the
    /// order of the types given here.
    /// </summary>
    public static NetworkCall Of<T, A>(CallKind kind, string name, Action<T, A> handle) where T : NetworkBehaviour =>
        new(kind, typeof(T), name, [typeof(A)], (target, a) => handle((T)target, (A)a[0]!));

    public static NetworkCall Of<T, A, B>(CallKind kind, string name, Action<T, A, B> handle) where T : NetworkBehaviour =>
        new(kind, typeof(T), name, [typeof(A), typeof(B)], (target, a) => handle((T)target, (A)a[0]!, (B)a[1]!));

    public static NetworkCall Of<T, A, B, C, D, E, F>(CallKind kind, string name, Action<T, A, B, C, D, E, F> handle)
        where T : NetworkBehaviour =>
        new(kind, typeof(T), name, [typeof(A), typeof(B), typeof(C), typeof(D), typeof(E), typeof(F)],
            (target, a) => handle((T)target, (A)a[0]!, (B)a[1]!, (C)a[2]!, (D)a[3]!, (E)a[4]!, (F)a[5]!));

    public static NetworkCall Of<T, A, B, C, D, E, F, G>(CallKind kind, string name, Action<T, A, B, C, D, E, F, G> handle)
        where T : NetworkBehaviour =>
        new(kind, typeof(T), name, [typeof(A), typeof(B), typeof(C), typeof(D), typeof(E), typeof(F), typeof(G)],
            (target, a) => handle((T)target, (A)a[0]!, (B)a[1]!, (C)a[2]!, (D)a[3]!, (E)a[4]!, (F)a[5]!, (G)a[6]!));

    /// <summary>The words that a call's number is made of; also names a function in the log.</summary>
    public static string Describe(Type owner, string name, params Type[] arguments) =>
        $"{Word(typeof(void))} {owner.FullName}::{name}({string.Join(',', arguments.Select(Word))})";

    /// <summary>
    /// Only the low 16 bits are kept: "ABC" runs through 778, 24184 and 749771, and ends as 28875.
    /// GetHashCode would not do, since its result for strings differs between processes.
    /// </summary>
    public static ushort Identity(string text)
    {
        int hash = 23;
        foreach (char letter in text)
            hash = unchecked(hash * 31 + letter);
        return unchecked((ushort)hash);
    }

    /// <summary>Makes a class's calls known. Fails if two calls of the program have one number.</summary>
    public static void Prepare(Type owner) => RuntimeHelpers.RunClassConstructor(owner.TypeHandle);

    /// <summary>
    /// The owner must be exactly the component's own class; an id that belongs to another class
    /// gives null, and the message is refused.
    /// </summary>
    internal static NetworkCall? Find(Type owner, ushort id)
    {
        lock (all)
            return all.TryGetValue(id, out NetworkCall? call) && call.owner == owner ? call : null;
    }

    internal void Write(NetworkWriter writer, object?[] values)
    {
        // No argument count or type is sent, so a wrong number of values would shift what the
        // reader takes.
        if (values.Length != arguments.Length)
            throw new ArgumentException($"{Name} takes {arguments.Length} arguments, not {values.Length}.");
        for (int i = 0; i < arguments.Length; i++)
            WireTable.Put(writer, arguments[i], values[i]);
    }

    internal object?[] Read(NetworkReader reader)
    {
        var values = new object?[arguments.Length];
        for (int i = 0; i < arguments.Length; i++)
            values[i] = WireTable.Take(reader, arguments[i]);
        return values;
    }

    internal void Handle(NetworkBehaviour target, object?[] values) => handle(target, values);

    private static string Word(Type type) => words.GetValueOrDefault(type) ?? type.FullName!;
}
