using Zavo;

namespace Shop.Events;

/// <summary>Nothing was bought: for a reason that the game knows, or for one in the server's words.</summary>
public sealed class PurchaseError(Product product, string reasonString) : BaseEvent
{
    public readonly Product product = product;
    public readonly string reasonString = reasonString;
    public readonly PrePurchase.FailureReason? reasonEnum;
    public readonly int currencyType;

    public PurchaseError(Product product, PrePurchase.FailureReason? reasonEnum, int currencyType) : this(product, "")
    {
        this.reasonEnum = reasonEnum;
        this.currencyType = currencyType;
    }
}
