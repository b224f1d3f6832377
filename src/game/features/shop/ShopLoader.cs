namespace Zavo;

/// <summary>What can be bought with the game's own money, and the bus on which purchases are followed.</summary>
public sealed class ShopLoader
{
    public EventManager Events { get; } = new();

    public ShopController Controller { get; } = new();

    /// <summary>Nobody sells yet, so every purchase ends in a refusal, and nothing is paid.</summary>
    public void PurchaseProduct(int purchaseType, Product product) =>
        Events.Emit(new PurchaseError(product, Translation.GetText("shop-closed"), purchaseType));

    public void Validate()
    {
        if (!Controller.AllProducts.Any())
            throw new InvalidOperationException("The server sent no products; the shop stays empty until the next start.");
    }
}
