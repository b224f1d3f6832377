using Zavo;

namespace Shop;

/// <summary>
/// The road of every purchase: checked, handed to the seller of its currency, and reported. It has a bus of its own, on
/// which it listens before any page does.
/// </summary>
public class ShopLoaderBase
{
    public ShopLoaderBase()
    {
        Events.AddListener<PrePurchase>(OnPrePurchase);
        Events.AddListener<PurchaseInitiated>(OnPurchaseInitiated);
        Events.AddListener<PurchaseComplete>(OnPurchaseComplete);
        Events.AddListener<PurchaseError>(OnPurchaseError);
    }

    public EventManager Events { get; } = new();

    public ShopController Controller { get; } = new();

    public void Validate() => Controller.Validate();

    public void PurchaseProduct(int currencyType, Product product)
    {
        try
        {
            Validate();
        }
        catch (Exception nobodySells) when (nobodySells is MissingHanderException or ShopException)
        {
            Events.Emit(new PurchaseError(product, nobodySells.Message));
            throw;
        }
        Events.Emit(new PrePurchase(currencyType, product, OnValidated));
    }

    public void Reset() => Controller.Reset();

    public virtual void Destroy()
    {
        Events.RemoveListener<PurchaseInitiated>(OnPurchaseInitiated);
        Events.RemoveListener<PrePurchase>(OnPrePurchase);
        Events.RemoveListener<PurchaseComplete>(OnPurchaseComplete);
        Events.RemoveListener<PurchaseError>(OnPurchaseError);
    }

    protected virtual void OnPurchaseInitiated(PurchaseInitiated e) => Console.WriteLine("ShopLoaderBase.OnPurchaseInitiated()");

    protected virtual void OnPrePurchase(PrePurchase e)
    {
        Console.WriteLine("ShopLoaderBase.OnPrePurchase()");
        e.OnValidated(e.product, e.currencyType, true, null);
    }

    protected virtual void OnPurchaseComplete(PurchaseComplete e)
    {
        Console.WriteLine("ShopLoaderBase.OnPurchaseComplete()");
        Controller.ProductPurchased(e.product);
    }

    protected virtual void OnPurchaseError(PurchaseError e)
    {
        ModalController.Instance.HideSpinnerModal();
        Console.WriteLine("ShopLoaderBase.OnPurchaseError()");
    }

    private void OnValidated(Product product, int currencyType, bool valid, PrePurchase.FailureReason? reason)
    {
        if (!valid)
            Events.Emit(new PurchaseError(product, reason, currencyType));
        else if (Controller.GetProductHandlerByCurrencyType(currencyType) is { } handler)
            handler.Run(product, currencyType, product.OnSale);
        else
            Events.Emit(new PurchaseError(product, PrePurchase.FailureReason.PurchaserNotFound, currencyType));
    }
}
