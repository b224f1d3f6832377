using System.Reflection;

namespace Platform;

/// <summary>Every showcase of the program, found in its loaded assemblies.</summary>
public static class Showcases
{
    public static IReadOnlyList<Showcase> All =>
    [
        .. AppDomain.CurrentDomain.GetAssemblies().SelectMany(TypesOf)
            .Where(static type => type.IsSubclassOf(typeof(Showcase)) && !type.IsAbstract && type.GetConstructor([]) != null)
            .Select(static type => (Showcase)Activator.CreateInstance(type)!)
            .OrderBy(static showcase => showcase.Name, StringComparer.Ordinal),
    ];

    public static Showcase? Find(string name) => All.FirstOrDefault(showcase => showcase.Name == name);

    private static IEnumerable<Type> TypesOf(Assembly assembly)
    {
        // Only the game's own assemblies can hold one.
        if (assembly.IsDynamic || assembly != typeof(Showcase).Assembly
            && !assembly.GetReferencedAssemblies().Any(static name => name.Name == typeof(Showcase).Assembly.GetName().Name))
            return [];
        try
        {
            return assembly.GetTypes();
        }
        catch (ReflectionTypeLoadException exception)
        {
            return exception.Types.OfType<Type>();
        }
    }
}
