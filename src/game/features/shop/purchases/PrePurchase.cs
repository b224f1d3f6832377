using Zavo;

namespace Shop.Events;

/// <summary>A purchase is about to begin, if whoever hears of it agrees.</summary>
public sealed class PrePurchase(int currencyType, Product product, PrePurchase.Verdict onValidated) : BaseEvent
{
    public enum FailureReason { NotEnoughCurrency, InvalidCurrencyType, PurchaserNotFound, Generic = 4 }

    public delegate void Verdict(Product product, int currencyType, bool valid, FailureReason? reason);

    public readonly int currencyType = currencyType;
    public readonly Product product = product;
    public readonly Verdict OnValidated = onValidated;
}
