using System.Reflection;

namespace Platform;

/// <summary>Every showcase of the program, found by itself.</summary>
public static class Showcases
{
    public static IReadOnlyList<Showcase> All =>
    [
        .. Assemblies().SelectMany(static assembly => assembly.GetTypes())
            .Where(static type => type.IsSubclassOf(typeof(Showcase)) && !type.IsAbstract && type.GetConstructor([]) != null)
            .Select(static type => (Showcase)Activator.CreateInstance(type)!)
            .OrderBy(static showcase => showcase.Name, StringComparer.Ordinal),
    ];

    public static Showcase? Find(string name) => All.FirstOrDefault(showcase => showcase.Name == name);

    /// <summary>All of the game's, since one that nothing has used yet is not loaded.</summary>
    private static IEnumerable<Assembly> Assemblies() =>
        Directory.GetFiles(AppContext.BaseDirectory, "*.dll")
            .Select(Path.GetFileNameWithoutExtension)
            .Where(static name => name!.StartsWith("brisvale", StringComparison.OrdinalIgnoreCase) && !name.EndsWith(".Tests"))
            .Select(static name => Assembly.Load(name!));
}
