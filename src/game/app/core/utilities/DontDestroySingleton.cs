namespace Zavo;

/// <summary>There is one of it for the whole run: the first stays, a later one removes its object.</summary>
public abstract class DontDestroySingleton<T> : Component where T : DontDestroySingleton<T>
{
    public static T Instance { get; private set; } = null!;

    protected override void OnCreated()
    {
        if (Instance.Exists() && Instance != this)
            Object.Destroy();
        else
            Instance = (T)this;
    }
}
