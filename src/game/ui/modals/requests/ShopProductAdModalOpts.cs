/*
 * Requests the shop product ad dialog with nothing but its ModalID.
 */
namespace Zavo;

public sealed class ShopProductAdModalOpts : BaseModalEvent
{
    public ShopProductAdModalOpts() => ModalID = UIConstants.Modal.ShopProductAd;
}
