namespace Zavo;

/// <summary>One asset on its way, or there. A load that failed has no result.</summary>
public sealed class AssetLoad<T>(string key) where T : class
{
    private readonly Task<T?> loading = Resources.LoadAsync<T>(key);

    public Task Finished => loading;

    public T? Result => loading.IsCompletedSuccessfully ? loading.Result : null;

    public bool HasFailed => loading.IsCompleted && Result == null;
}
