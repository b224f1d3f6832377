using System.Reflection;

namespace Platform;

/// <summary>Every showcase of the program, found by itself.</summary>
public static class Showcases
{
    public static IReadOnlyList<Showcase> All { get; } = Directory.GetFiles(AppContext.BaseDirectory, "Brisvale.*.dll")
        .SelectMany(file => Assembly.Load(Path.GetFileNameWithoutExtension(file)).GetTypes())
        .Where(type => type.IsSubclassOf(typeof(Showcase)) && !type.IsAbstract)
        .Select(type => (Showcase)Activator.CreateInstance(type)!)
        .OrderBy(showcase => showcase.Name)
        .ToList();

    public static Showcase? Find(string name) => All.FirstOrDefault(showcase => showcase.Name == name);
}
