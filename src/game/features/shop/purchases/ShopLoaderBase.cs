namespace Zavo;

/// <summary>
/// The road of every purchase: checked, handed to the seller of its currency, and reported. It has a bus of its own, on
/// which it listens before any page does.
/// </summary>
public class ShopLoaderBase
{
    public ShopLoaderBase()
    {
        Events.AddListener<PrePurchase>(OnPrePurchase);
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
        catch (MissingHanderException nobodySells)
        {
            Events.Emit(new PurchaseError(product, nobodySells.Message));
            throw;
        }
        Events.Emit(new PrePurchase(currencyType, product, OnValidated));
    }

    protected virtual void OnPrePurchase(PrePurchase e) => e.OnValidated(e.product, e.currencyType, true, null);

    protected virtual void OnPurchaseComplete(PurchaseComplete e) => Controller.ProductPurchased(e.product);

    protected virtual void OnPurchaseError(PurchaseError e) => ModalController.Instance.HideSpinnerModal();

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
