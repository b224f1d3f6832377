namespace Platform;

/// <summary>Every scene of this program, found by itself.</summary>
public static class TestScenes
{
    public static IReadOnlyList<TestScene> All =>
    [
        .. typeof(TestScene).Assembly.GetTypes()
            .Where(static type => type.IsSubclassOf(typeof(TestScene)) && !type.IsAbstract && type.GetConstructor([]) != null)
            .Select(static type => (TestScene)Activator.CreateInstance(type)!)
            .OrderBy(static scene => scene.Name, StringComparer.Ordinal),
    ];

    public static TestScene? Find(string name) => All.FirstOrDefault(scene => scene.Name == name);
}
