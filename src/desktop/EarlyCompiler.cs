using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;
using Platform;

namespace Desktop;

/// <summary>
/// The runtime compiles a method when it is first called, and a page calls hundreds in its first frame. This has them
/// compiled on idle processors while the loading bar runs: the game's own, and the generic ones that they call, which
/// the runtime compiles anew for every value type.
/// </summary>
internal static class EarlyCompiler
{
    private const BindingFlags Own =
        BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    /// <summary>Generic code can call itself with ever new types, and what lies deeper than this is seldom reached.</summary>
    private const int DeepestCall = 4;

    private static readonly Dictionary<short, OperandType> operands = typeof(OpCodes).GetFields()
        .Select(static field => (OpCode)field.GetValue(null)!).ToDictionary(static code => code.Value, static code => code.OperandType);

    /// <summary>As numbers: tens of thousands of objects that stay would lengthen every garbage collection.</summary>
    private static readonly HashSet<(nint Type, nint Method)> known = [];

    /// <summary>What only a match needs leaves the processors to the first page.</summary>
    private static readonly TimeSpan pauseBeforeMatch = TimeSpan.FromSeconds(1.5);

    public static void Start() => new Thread(static () => Guard.Run(null, static () =>
    {
        CompileProjectsOf(typeof(Widget), typeof(Window), typeof(Zavo.ZavoController), typeof(Content.Stock));
        Thread.Sleep(pauseBeforeMatch);
        Content.Stock.Fill();
        CompileProjectsOf(typeof(ME.cMatch));
        // What the start leaves behind takes a long collection or two. Else a new page, being what allocates, would set them off.
        GC.Collect(1);
        GC.Collect(1);
    })) { IsBackground = true, Priority = ThreadPriority.Lowest }.Start();

    private static void CompileProjectsOf(params Type[] members) => members.SelectMany(static member => member.Assembly.GetTypes())
        .Where(static type => !(type.DeclaringType ?? type).IsSubclassOf(typeof(Showcase)))
        .AsParallel().WithDegreeOfParallelism(Math.Clamp(Environment.ProcessorCount / 2, 1, 4))
        .ForAll(static type => Compile([.. type.GetMethods(Own), .. type.GetConstructors(Own)], depth: 0));

    private static void Compile(IEnumerable<MethodBase> methods, int depth)
    {
        foreach (MethodBase method in methods)
        {
            if (method.ContainsGenericParameters || !IsNew(method) || method.GetMethodBody()?.GetILAsByteArray() is not { } code)
                continue;
            RuntimeHelpers.PrepareMethod(method.MethodHandle, [.. TypesOf(method).Select(static type => type.TypeHandle)]);
            if (depth < DeepestCall)
                Compile(CallsIn(method, code).Where(IsCompiledAnew).SelectMany(WithOverrides), depth + 1);
        }
    }

    private static bool IsNew(MethodBase method)
    {
        lock (known)
            return known.Add((method.DeclaringType!.TypeHandle.Value, method.MethodHandle.Value));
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
