namespace Shop;

/// <summary>Carries out the purchases of some currencies.</summary>
public interface IProductHandler
{
    /// <summary>
    /// Sooner or later ends in one <see cref="PurchaseComplete"/> or <see cref="PurchaseError"/> on the loader's bus.
    /// </summary>
    void Run(Product product, int currencyType, bool onSale);
}
