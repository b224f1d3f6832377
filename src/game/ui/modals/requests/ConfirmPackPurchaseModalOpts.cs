/*
 * Confirms the purchase of a pack and keeps its picture for the dialog.
 */
using static Zavo.ZavoController;

namespace Zavo;

public sealed class ConfirmPackPurchaseModalOpts : ConfirmShopPurchaseModalOpts
{
    public Picture? packSprite { get; }

    public ConfirmPackPurchaseModalOpts(Product product, PurchaseTypeZavo purchaseType, Picture? packPicture)
        : base(product, purchaseType, packPicture, true)
    {
        packSprite = packPicture;
        freecurrencyPurchase = purchaseType == PurchaseTypeZavo.FreeCurrency;
        // Assigned after the base constructor has run, so this action stands. The purchase starts
        // before the dialog closes.
        OnConfirm = () =>
        {
            Purchase();
            CloseModal();
        };
    }
}
