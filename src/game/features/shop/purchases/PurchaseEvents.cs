using System.Reflection;
using Zavo;

namespace Shop.Events;

/// <summary>An event of the shop, which can say what it holds.</summary>
public abstract class BaseEvent : EventBase
{
    public override string ToString() =>
        $"{GetType().Name}.ToString() - " + string.Concat(
            GetType().GetFields(BindingFlags.Public | BindingFlags.Instance)
                .Select(field => $"{field.Name}:{field.GetValue(this)} "));
}

/// <summary>A purchase is about to begin, if whoever hears of it agrees.</summary>
public sealed class PrePurchase(int currencyType, Product product, PrePurchase.Verdict onValidated) : BaseEvent
{
    public enum FailureReason { NotEnoughCurrency, InvalidCurrencyType, PurchaserNotFound, Generic = 4 }

    public delegate void Verdict(Product product, int currencyType, bool valid, FailureReason? reason);

    public readonly int currencyType = currencyType;
    public readonly Product product = product;
    public readonly Verdict OnValidated = onValidated;
}

/// <summary>A seller has begun a purchase that will end later.</summary>
public sealed class PurchaseInitiated(Product product) : BaseEvent
{
    public readonly Product product = product;
}

public sealed class PurchaseComplete(Product product, int currencyType, object? data) : BaseEvent
{
    public Product product = product;
    public int currencyType = currencyType;
    public object? data = data;
}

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
