namespace Zavo;

/// <summary>The result is on its way to the server, or has arrived.</summary>
public sealed class ShowSpinnerInPostMatch(bool enabled) : EventBase
{
    public bool enabled = enabled;

    /// <summary>It waits until somebody has made room on the disk.</summary>
    public bool needsRoom;
}
