using Zavo;

namespace Shop;

/// <summary>A seller who asks nobody: every purchase is complete at once. The game's own shop has none.</summary>
public sealed class BasicPurchaser(EventManager events, ShopController controller) : IProductHandler
{
    public EventManager Events { get; } = events;
    public ShopController Controller { get; } = controller;

    public void Run(Product product, int currencyType, bool onSale) => Events.Emit(new PurchaseComplete(product, 0, null));
}
