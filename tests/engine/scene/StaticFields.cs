using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.Loader;
using ME;

namespace Engine.Tests.Scene;

/// <summary>A copy of a project that no other test has used, and what its static fields hold.</summary>
internal sealed class StaticFields(Assembly project) : AssemblyLoadContext(isCollectible: false)
{
    private const BindingFlags Own = BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic;
    private const int Deepest = 5;

    /// <summary>Plays in a copy, and fails if that leaves anything behind.</summary>
    public static void AssertNothingStays(Assembly project, Action playAndReset, Action? prepare = null)
    {
        var copy = new StaticFields(project);
        if (prepare != null)
            copy.Run(prepare);
        Dictionary<string, string> before = copy.Read();
        copy.Run(playAndReset);
        Dictionary<string, string> after = copy.Read();

        string[] kept =
        [
            .. before.Keys.Union(after.Keys).Where(way => before.GetValueOrDefault(way) != after.GetValueOrDefault(way))
                .DistinctBy(static way => way.Split(' ')[0])
                .Select(way => $"{way}: {before.GetValueOrDefault(way)} became {after.GetValueOrDefault(way)}"),
        ];
        Assert.True(kept.Length == 0,
            "Clear these where the others are reset, or mark them [OutlivesMatch]:\n" + string.Join('\n', kept));
    }

    /// <summary>Runs the copy's version of a static method.</summary>
    private void Run(Action method) =>
        CopyOf(method.Method.Module.Assembly).ManifestModule.ResolveMethod(method.Method.MetadataToken)!.Invoke(null, null);

    /// <summary>Every value that can be reached from a static field, by the way to it.</summary>
    private Dictionary<string, string> Read()
    {
        Dictionary<string, string> values = [];
        IEnumerable<FieldInfo> fields = CopyOf(project).GetTypes()
            .Where(static type => !type.ContainsGenericParameters && !type.IsDefined(typeof(CompilerGeneratedAttribute)))
            .Where(static type => !type.Name.StartsWith('<') && !Outlives(type))
            .SelectMany(static type => type.GetFields(Own | BindingFlags.Static));
        foreach (FieldInfo field in fields.Where(static field => !field.IsLiteral && !Outlives(field)))
            Note(values, $"{field.DeclaringType}.{field.Name} ", field.GetValue(null), depth: 0);
        return values;
    }

    protected override Assembly? Load(AssemblyName name) =>
        name.Name!.StartsWith("Brisvale", StringComparison.OrdinalIgnoreCase)
            ? LoadFromAssemblyPath(Path.Combine(AppContext.BaseDirectory, name.Name + ".dll"))
            : null;

    private Assembly CopyOf(Assembly assembly) => LoadFromAssemblyName(assembly.GetName());

    private static bool Outlives(MemberInfo member) =>
        member.CustomAttributes.Any(static mark => mark.AttributeType.Name == nameof(OutlivesMatchAttribute));

    private static void Note(Dictionary<string, string> values, string way, object? value, int depth)
    {
        values[way] = value switch
        {
            null => "null",
            IConvertible => $"{value}",
            Delegate slot => string.Join('+', slot.GetInvocationList().Select(static one => one.Method.Name)),
            _ => value.GetType().Name,
        };
        if (value is null or IConvertible or Delegate or MemberInfo || depth == Deepest)
            return;
        if (value is IEnumerable && value.GetType().Namespace?.StartsWith("System") != false || value is Array)
        {
            foreach ((int index, object? item) in ((IEnumerable)value).Cast<object?>().Index())
                Note(values, $"{way}[{index}]", item, depth + 1);
            return;
        }
        for (Type? type = value.GetType(); type != null; type = type.BaseType)
            foreach (FieldInfo field in type.GetFields(Own | BindingFlags.Instance).Where(static field => !Outlives(field)))
                Note(values, $"{way}.{field.Name}", field.GetValue(value), depth + 1);
    }
}
