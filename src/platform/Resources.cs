namespace Platform;

/// <summary>
/// The one registry from a resource name to the function that makes it: pages, dialogs, cards, pictures, sounds, texts.
/// A missing name gives nothing and one log line.
/// </summary>
public static class Resources
{
    private static readonly Dictionary<string, Func<object>> makers = [];
    private static readonly HashSet<string> missed = [];

    public static void Register<T>(string name, Func<T> make) where T : class => makers[name] = make;

    public static bool Has(string name) => makers.ContainsKey(name);

    public static IEnumerable<string> Names => makers.Keys;

    public static T? Load<T>(string name) where T : class
    {
        if (makers.TryGetValue(name, out Func<object>? make))
        {
            object? made = Make(name, make);
            if (made is not (null or T))
                Log.Error($"The resource \"{name}\" is a {made.GetType().Name}, not a {typeof(T).Name}; nothing was loaded.");
            return made as T;
        }
        if (missed.Add(name))
            Log.Error($"There is no resource \"{name}\"; nothing was loaded.");
        return null;
    }

    /// <summary>The same, answered on the main thread in a later frame.</summary>
    public static async Task<T?> LoadAsync<T>(string name) where T : class
    {
        await Task.Yield();
        return Load<T>(name);
    }

    /// <summary>
    /// Makes an object from its template and puts it below a parent. The copy is named after the template with
    /// "(Clone)" behind, by which other parts of the game look for it.
    /// </summary>
    public static SceneObject? Instantiate(string name, SceneObject? parent = null)
    {
        SceneObject? made = Load<SceneObject>(name);
        if (made == null)
            return null;
        made.Name = name[(name.LastIndexOf('/') + 1)..] + "(Clone)";
        if (parent != null)
            made.SetParent(parent);
        return made;
    }

    private static object? Make(string name, Func<object> make)
    {
        try
        {
            return make();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"while the resource \"{name}\" was made; nothing was loaded");
            return null;
        }
    }
}
