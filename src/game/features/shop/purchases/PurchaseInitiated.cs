using Zavo;

namespace Shop.Events;

/// <summary>A seller has begun a purchase that will end later.</summary>
public sealed class PurchaseInitiated(Product product) : BaseEvent
{
    public readonly Product product = product;
}
