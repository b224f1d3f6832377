using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;
using Platform;

namespace Desktop;

/// <summary>
/// The runtime compiles a method when it is first called, and a page calls hundreds in its first frame. This has them
/// compiled on idle processors while the loading bar runs: first the game's own, then the generic ones that they call,
/// which the runtime compiles anew for every value type.
/// </summary>
internal static class EarlyCompiler
{
    private const BindingFlags Own =
        BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    /// <summary>Generic code can call itself with ever new types, and what lies deeper than this is seldom reached.</summary>
    private const int DeepestCall = 4;

    /// <summary>
    /// After a lull the runtime takes stock of all new methods at once, and holds up the game meanwhile. Two rounds
    /// halve that.
    /// </summary>
    private static readonly TimeSpan pauseBeforeEngine = TimeSpan.FromSeconds(2);

    private static readonly Dictionary<short, OperandType> operands = typeof(OpCodes).GetFields()
        .Select(static field => (OpCode)field.GetValue(null)!).ToDictionary(static code => code.Value, static code => code.OperandType);

    public static void Start() => new Thread(static () =>
    {
        Compile(typeof(Widget), typeof(Window), typeof(Zavo.ZavoController), typeof(Content.MenuPictures));
        Content.Stock.Fill();
        Thread.Sleep(pauseBeforeEngine);
        Compile(typeof(ME.cMatch));
    }) { IsBackground = true, Priority = ThreadPriority.Lowest }.Start();

    /// <param name="members">One type of each project.</param>
    private static void Compile(params Type[] members)
    {
        HashSet<MethodBase> known = [];
        IEnumerable<MethodBase> wanted = members.SelectMany(static member => member.Assembly.GetTypes())
            .Where(static type => !(type.DeclaringType ?? type).IsSubclassOf(typeof(Showcase)))
            .SelectMany(static type => type.GetMethods(Own).Concat<MethodBase>(type.GetConstructors(Own)));
        for (int depth = 0; depth <= DeepestCall; depth++)
        {
            MethodBase[] methods = [.. wanted.Where(method => !method.ContainsGenericParameters && known.Add(method))];
            MethodBase[] calls = [.. methods.AsParallel().WithDegreeOfParallelism(Math.Clamp(Environment.ProcessorCount / 2, 1, 4)).SelectMany(Prepare)];
            wanted = calls.Distinct().Where(IsCompiledAnew).SelectMany(WithOverrides);
        }
    }

    /// <summary>Compiles a method and gives those that it calls.</summary>
    private static IEnumerable<MethodBase> Prepare(MethodBase method)
    {
        if (method.GetMethodBody()?.GetILAsByteArray() is not { } code)
            return [];
        RuntimeHelpers.PrepareMethod(method.MethodHandle, [.. TypesOf(method).Select(static type => type.TypeHandle)]);
        return CallsIn(method, code);
    }

    /// <summary>The runtime's own generic code comes compiled for classes.</summary>
    private static bool IsCompiledAnew(MethodBase method) =>
        TypesOf(method) is { Length: > 0 } types && (types.Any(static type => type.IsValueType) || !method.Module.Name.StartsWith("System."));

    private static Type[] TypesOf(MethodBase method) =>
        [.. method.DeclaringType!.GenericTypeArguments, .. method.IsGenericMethod ? method.GetGenericArguments() : []];

    /// <summary>No call names them, but they are what a new object is made for.</summary>
    private static IEnumerable<MethodBase> WithOverrides(MethodBase method) =>
        method.IsConstructor ? [method, .. method.DeclaringType!.GetMethods(Own).Where(static other => other.IsVirtual)] : [method];

    private static IEnumerable<MethodBase> CallsIn(MethodBase method, byte[] code)
    {
        Type[]? ownTypes = method.IsGenericMethod ? method.GetGenericArguments() : null;
        for (int at = 0; at < code.Length;)
        {
            OperandType operand = operands[(short)(code[at] == OpCodes.Prefix1.Value ? code[at++] << 8 | code[at++] : code[at++])];
            if (operand == OperandType.InlineMethod)
                yield return method.Module.ResolveMethod(BitConverter.ToInt32(code, at), method.DeclaringType!.GenericTypeArguments, ownTypes)!;
            at += operand switch
            {
                OperandType.InlineNone => 0,
                OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
                OperandType.InlineVar => 2,
                OperandType.InlineI8 or OperandType.InlineR => 8,
                OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(code, at),
                _ => 4,
            };
        }
    }
}
