namespace Zavo;

public sealed class PurchaseComplete(Product product, int currencyType, object? data) : EventBase
{
    public Product product = product;
    public int currencyType = currencyType;
    public object? data = data;
}
