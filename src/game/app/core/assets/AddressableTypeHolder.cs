namespace Zavo;

/// <summary>Loads each asset of a kind once, however many ask for it, and lets go of it when its last user is gone.</summary>
public sealed class AddressableTypeHolder<T>(Func<string, Task<T?>>? load = null) where T : class
{
    private readonly Func<string, Task<T?>> begin = load ?? Resources.LoadAsync<T>;

    /// <summary>Loading or loaded.</summary>
    public Dictionary<string, AssetLoad<T>> AsyncOperationHandlesDict { get; } = [];

    /// <summary>Requests served, less those given back.</summary>
    public Dictionary<string, int> LoadedAssetCount { get; } = [];

    /// <summary>Ends when the load has. A failed one is forgotten, so that the next request tries again.</summary>
    public async Task<AssetLoad<T>> OperationHandleCheck(string key)
    {
        AssetLoad<T> load = await GetAsyncOperationHandle(key);
        if (load.HasFailed)
            RemoveItem(key);
        return load;
    }

    public async Task<AssetLoad<T>> GetAsyncOperationHandle(string key)
    {
        if (AsyncOperationHandlesDict.TryGetValue(key, out AssetLoad<T>? running))
        {
            await running.Finished;
            LoadedAssetCount[key]++;
            return running;
        }
        var load = new AssetLoad<T>(begin(key));
        LoadedAssetCount[key] = 1;
        AsyncOperationHandlesDict[key] = load;
        await load.Finished;
        return load;
    }

    public async void OnAssetDestroyed(string key)
    {
        if (!AsyncOperationHandlesDict.TryGetValue(key, out AssetLoad<T>? load))
            return;
        await load.Finished;
        LoadedAssetCount[key]--;
        if (LoadedAssetCount[key] <= 0)
            AsyncOperationHandlesDict.Remove(key);
    }

    public void RemoveItem(string key)
    {
        AsyncOperationHandlesDict.Remove(key);
        LoadedAssetCount[key]--;
    }
}
