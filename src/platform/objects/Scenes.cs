namespace Platform;

/// <summary>
/// The scenes of the program: named builders, and those that are loaded now. A scene is built between two frames,
/// never inside the call that asks for it.
/// </summary>
public static class Scenes
{
    private static readonly Dictionary<string, Action<Scene>> builders = [];
    private static readonly List<Scene> loaded = [];

    /// <summary>What lives here survives scene changes.</summary>
    public static Scene Persistent { get; private set; } = new("Persistent") { IsLoaded = true };

    public static Scene? Active { get; set; }
    public static IReadOnlyList<Scene> Loaded => loaded;
    public static event Action<Scene>? SceneLoaded;

    public static void Register(string name, Action<Scene> build) => builders[name] = build;

    public static IReadOnlyCollection<string> Names => builders.Keys;

    /// <summary>Loads a scene in place of the open ones, or on top of them. Null when there is none of that name.</summary>
    public static SceneLoad? Load(string name, bool onTop = false)
    {
        if (!builders.TryGetValue(name, out Action<Scene>? build))
        {
            Log.Error($"There is no scene \"{name}\"; nothing was loaded.");
            return null;
        }
        var load = new SceneLoad();
        MainThread.Run(() => Build(name, build, onTop, load));
        return load;
    }

    public static void Unload(Scene scene, Action? done = null) => MainThread.Run(() =>
    {
        Close(scene);
        done?.Invoke();
    });

    /// <summary>Finds an object by its name, or by a path from a root, in every loaded scene.</summary>
    public static SceneObject? Find(string nameOrPath)
    {
        foreach (Scene scene in All())
        {
            SceneObject? found = nameOrPath.Contains('/') ? scene.Root.Find(nameOrPath) : scene.Root.FindAnywhere(nameOrPath);
            if (found != null)
                return found;
        }
        return null;
    }

    public static T? FindFirst<T>(bool includeHidden = true) where T : class
    {
        foreach (T found in FindAll<T>(includeHidden))
            return found;
        return null;
    }

    public static List<T> FindAll<T>(bool includeHidden = true) where T : class
    {
        List<T> found = [];
        foreach (Scene scene in All())
            scene.Root.CollectInChildren(found);
        if (!includeHidden)
            found.RemoveAll(item => item is Component { Object.IsActive: false });
        return found;
    }

    private static IEnumerable<Scene> All() => loaded.Append(Persistent);

    private static void Build(string name, Action<Scene> build, bool onTop, SceneLoad load)
    {
        if (!onTop)
        {
            foreach (Scene old in loaded.ToArray())
                Close(old);
        }
        var scene = new Scene(name);
        loaded.Add(scene);
        if (!onTop || Active == null)
            Active = scene;
        Guard.Run(scene, () => build(scene));
        scene.IsLoaded = true;
        Guard.Run(scene, () => load.Finish(scene));
        Guard.Run(scene, () => SceneLoaded?.Invoke(scene));
    }

    private static void Close(Scene scene)
    {
        if (!loaded.Remove(scene))
            return;
        scene.IsLoaded = false;
        scene.Root.End();
        if (Active == scene)
            Active = loaded.LastOrDefault();
    }

    internal static void Reset()
    {
        foreach (Scene scene in loaded.ToArray())
            Close(scene);
        Persistent.Root.End();
        Persistent = new Scene("Persistent") { IsLoaded = true };
        Active = null;
        SceneLoaded = null;
    }
}
