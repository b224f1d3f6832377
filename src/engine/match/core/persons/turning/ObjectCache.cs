namespace ME;

/// <summary>A small store of objects to use again.</summary>
public class ObjectCache<T> where T : new()
{
    public const int CACHE_LIMIT = 50;

    private readonly Stack<T> cache = new();

    public bool cacheExists { get; private set; }
    public short cacheTotal => (short)cache.Count;

    /// <summary>True once: whoever asks first is to fill it.</summary>
    public bool ShouldCreateCache()
    {
        bool first = !cacheExists;
        cacheExists = true;
        return first;
    }

    public virtual void Add(T item)
    {
        if (cache.Count < CACHE_LIMIT)
            cache.Push(item);
    }

    public T Get() => cache.TryPop(out T? item) ? item : new T();

    public void DeleteCache() => cache.Clear();
}
