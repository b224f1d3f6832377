/*
 * Requests the dialog under OpenMatchPack, carrying the product and the purchase type; both are
 * readonly, so another choice needs a new request.
 */
namespace Zavo;

public sealed class PackConfirmModalOpts : BaseModalEvent
{
    public readonly Product PackProduct;
    public readonly ZavoController.PurchaseTypeZavo purchaseType;

    public PackConfirmModalOpts(Product packProduct, ZavoController.PurchaseTypeZavo purchaseType)
    {
        ModalID = UIConstants.Modal.OpenMatchPack;
        PackProduct = packProduct;
        this.purchaseType = purchaseType;
    }
}
