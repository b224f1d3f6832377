namespace Zavo;

/// <summary>
/// Questions that code may ask without knowing who answers. Of each kind there is one for the whole run: a new one takes
/// the place of the one before.
/// </summary>
public abstract class BaseDelegates<T> where T : BaseDelegates<T>
{
    protected BaseDelegates()
    {
        instance?.Cleanup();
        instance = (T)this;
    }

    public static T? instance { get; private set; }

    public void Cleanup() => instance = null;
}
