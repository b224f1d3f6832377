namespace Zavo;

/// <summary>Holds back the reload of the shop's cosmetics, or lets it go on.</summary>
public sealed class StartStopShopUpdatingEvent(bool shouldStop) : EventBase
{
    public readonly bool ShouldStop = shouldStop;
}
