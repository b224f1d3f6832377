namespace Zavo;

public sealed class PurchaseError(Product product, string reason, int currencyType) : EventBase
{
    public Product product = product;
    public string reason = reason;
    public int currencyType = currencyType;
}
