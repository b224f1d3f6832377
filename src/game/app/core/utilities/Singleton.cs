namespace Zavo;

/// <summary>There is one of it, found in a scene or made when first asked for; none any more once the game ends.</summary>
public abstract class Singleton<T> : Component where T : Singleton<T>, new()
{
    private static readonly Lock door = new();

    private static T? instance;
    private static bool applicationIsQuitting;

    public static T? Instance
    {
        get
        {
            if (applicationIsQuitting)
                return null;
            lock (door)
            {
                if (!instance.Exists())
                    instance = Find() ?? Scenes.Persistent.Add(new SceneObject("(singleton) " + typeof(T).Name)).Add<T>();
                return instance;
            }
        }
    }

    protected override void OnDestroyed() => applicationIsQuitting = Application.IsQuitting;

    private static T? Find()
    {
        List<T> found = [];
        foreach (SceneObject? root in (SceneObject?[])[Scenes.Active?.Root, Scenes.Persistent.Root])
            root?.CollectInChildren(found);
        if (found.Count > 1)
            Debug.LogError("[Singleton] Something went really wrong  - there should never be more than 1 singleton! "
                + "Reopening the scene might fix it.");
        return found.FirstOrDefault();
    }
}
