/*
 * Confirms a purchase of cash and leaves the tile ready for the next one.
 */
using static Zavo.ZavoController;

namespace Zavo;

/// <summary>Cash is bought with credits, as often as one likes.</summary>
public class ConfirmCashPurcahseModalOpts : ConfirmTilePurchaseModalOpts
{
    public ConfirmCashPurcahseModalOpts(Product product, SceneObject tile, Picture? picture)
        : this(product, PurchaseTypeZavo.premiumCurrency, tile, picture) { }

    /// <summary>
    /// Lets a derived request pay in another way; the public constructor fixes premiumCurrency.
    /// </summary>
    protected ConfirmCashPurcahseModalOpts(Product product, PurchaseTypeZavo purchaseType, SceneObject tile, Picture? picture)
        : base(product, purchaseType, tile, picture) { }

    protected override void ShowPurchased()
    {
        // Unlike a cosmetic, cash can be bought again, so the tile takes presses once more.
        SetTileInteractable(true);
        ModalController.Instance.CloseModal(UIConstants.Modal.InsuficientFunds);
    }
}
