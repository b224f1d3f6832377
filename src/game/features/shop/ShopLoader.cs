namespace Zavo;

/// <summary>What can be bought with the game's own money, and the bus on which purchases are followed.</summary>
public sealed class ShopLoader
{
    public EventManager Events { get; } = new();

    public ShopController Controller { get; } = new();

    /// <summary>The type is the currency, one of <see cref="ZavoController.PurchaseTypeZavo"/>.</summary>
    public void PurchaseProduct(int purchaseType, Product product) => throw new NotImplementedException();
}
