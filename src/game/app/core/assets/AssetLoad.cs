namespace Zavo;

/// <summary>One asset on its way, or there. A load that failed has no result.</summary>
public sealed class AssetLoad<T>(Task<T?> loading) where T : class
{
    public Task Finished => loading;

    public T? Result => loading.IsCompletedSuccessfully ? loading.Result : null;

    public bool HasFailed => loading.IsCompleted && Result == null;
}
