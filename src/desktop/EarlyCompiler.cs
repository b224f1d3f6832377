using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;
using Platform;

namespace Desktop;

/// <summary>
/// The runtime compiles a method when it is first called, and a page calls hundreds in its first frame. This has them
/// compiled on idle processors while the loading bar runs: the game's own, and those of libraries and generic ones that
/// they call.
/// </summary>
internal static class EarlyCompiler
{
    private const BindingFlags Own =
        BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    /// <summary>
    /// What lies deeper in the code of others is seldom reached, and generic code can call itself with ever new types.
    /// </summary>
    private const int DeepestCall = 6;

    private static readonly Dictionary<short, OperandType> operands = typeof(OpCodes).GetFields()
        .Select(static field => (OpCode)field.GetValue(null)!)
        .ToDictionary(static code => code.Value, static code => code.OperandType);

    private static readonly Module[] libraries = [typeof(Newtonsoft.Json.JsonConvert).Module, typeof(SkiaSharp.SKCanvas).Module];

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

    private static void CompileProjectsOf(params Type[] members) =>
        members.SelectMany(static member => member.Assembly.GetTypes())
        .AsParallel().WithDegreeOfParallelism(Math.Clamp(Environment.ProcessorCount / 2, 1, 4))
        .ForAll(static type => Compile([.. type.GetMethods(Own), .. type.GetConstructors(Own)], depth: 0));

    private static void Compile(IEnumerable<MethodBase> methods, int depth)
    {
        foreach (MethodBase method in methods)
        {
            if (method.ContainsGenericParameters || !IsNew(method) || method.GetMethodBody()?.GetILAsByteArray() is not { } code)
                continue;
            // The runtime passes over a virtual method whose address nobody has asked for.
            method.MethodHandle.GetFunctionPointer();
            RuntimeHelpers.PrepareMethod(method.MethodHandle, [.. TypesOf(method).Select(static type => type.TypeHandle)]);
            if (depth < DeepestCall)
                Compile(CallsIn(method, code).Where(NeedsCompiling).SelectMany(WithOverrides), IsOurs(method) ? 1 : depth + 1);
        }
    }

    private static bool IsNew(MethodBase method)
    {
        lock (known)
            return known.Add((method.DeclaringType!.TypeHandle.Value, method.MethodHandle.Value));
    }

    private static bool IsOurs(MethodBase method) =>
        method.Module.Name.StartsWith("Brisvale", StringComparison.OrdinalIgnoreCase);

    /// <summary>The runtime's own code comes compiled, its generic code only for classes.</summary>
    private static bool NeedsCompiling(MethodBase called) => TypesOf(called) is { Length: > 0 } types
        ? types.Any(static type => type.IsValueType) || !called.Module.Name.StartsWith("System.")
        : libraries.Contains(called.Module);

    private static Type[] TypesOf(MethodBase method) =>
        [.. method.DeclaringType!.GenericTypeArguments, .. method.IsGenericMethod ? method.GetGenericArguments() : []];

    /// <summary>
    /// No call names the overrides of an iterator or of an async method's state, but they are what it is made for.
    /// </summary>
    private static IEnumerable<MethodBase> WithOverrides(MethodBase method)
    {
        IEnumerable<Type> made = TypesOf(method).Where(typeof(IAsyncStateMachine).IsAssignableFrom);
        // Those of a collection are many, and mostly unused.
        if (method is { IsConstructor: true, DeclaringType: { Namespace: not "System.Collections.Generic" } constructed })
            made = made.Append(constructed);
        return made.SelectMany(static type => type.GetMethods(Own)).Where(static other => other.IsVirtual).Prepend(method);
    }

    private static IEnumerable<MethodBase> CallsIn(MethodBase method, byte[] code)
    {
        Type[]? ownTypes = method.IsGenericMethod ? method.GetGenericArguments() : null;
        for (int at = 0; at < code.Length;)
        {
            OperandType operand =
                operands[(short)(code[at] == OpCodes.Prefix1.Value ? code[at++] << 8 | code[at++] : code[at++])];
            if (operand == OperandType.InlineMethod)
                yield return method.Module.ResolveMethod(BitConverter.ToInt32(code, at),
                    method.DeclaringType!.GenericTypeArguments, ownTypes)!;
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
