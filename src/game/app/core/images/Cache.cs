namespace Zavo;

/// <summary>A fetched picture, and when it came.</summary>
public sealed class Cache
{
    public DateTime dateStored { get; private set; }
    public required Picture sprite { get; set; }

    public static void AddImageToCache(string address, DateTime time, Picture sprite, Dictionary<string, Cache> cache) =>
        cache.Add(address, new Cache { dateStored = time, sprite = sprite });

    public static void UpdateImageCache(string address, DateTime time, Picture sprite, Dictionary<string, Cache> cache) =>
        (cache[address].dateStored, cache[address].sprite) = (time, sprite);
}
