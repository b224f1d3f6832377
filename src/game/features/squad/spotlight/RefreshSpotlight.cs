namespace Zavo;

/// <summary>The spotlight has other players on offer.</summary>
public sealed class RefreshSpotlight(bool forcedRefresh) : EventBase
{
    public bool ForcedRefresh { get; } = forcedRefresh;
}
