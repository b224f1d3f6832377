namespace Zavo;

/// <summary>What the loading page says now, already translated.</summary>
public sealed class UpdateLoadingText(string loadingText) : EventBase
{
    public readonly string LoadingText = loadingText;
}
