using Zavo;

namespace Shop.Events;

public sealed class PurchaseComplete(Product product, int currencyType, object? data) : BaseEvent
{
    public Product product = product;
    public int currencyType = currencyType;
    public object? data = data;
}
