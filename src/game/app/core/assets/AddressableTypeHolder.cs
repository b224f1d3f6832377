namespace Zavo;

/// <summary>Loads each asset of a kind once, however many ask for it, and lets go of it when its last user is gone.</summary>
public sealed class AddressableTypeHolder<T> where T : class
{
    public Dictionary<string, AssetLoad<T>> AsyncOperationHandlesDict { get; } = [];

    public Dictionary<string, int> LoadedAssetCount { get; } = [];

    public Task<AssetLoad<T>> GetAsyncOperationHandle(string key) => throw new NotImplementedException();

    public Task<AssetLoad<T>> OperationHandleCheck(string key) => throw new NotImplementedException();

    public void OnAssetDestroyed(string key) => throw new NotImplementedException();

    public void RemoveItem(string key) => throw new NotImplementedException();
}
