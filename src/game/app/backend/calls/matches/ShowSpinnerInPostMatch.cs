namespace Zavo;

/// <summary>The result is on its way to the server, or has arrived.</summary>
public sealed class ShowSpinnerInPostMatch(bool enabled) : EventBase
{
    public bool enabled = enabled;

    /// <summary>The key of the text that says why the server takes it only later.</summary>
    public string? reasonToWait;
}
