/*
 * Confirms the purchase of a stadium cosmetic and updates its tile afterwards.
 */
using static Zavo.ZavoController;

namespace Zavo;

public sealed class ConfirmStadiumCosmeticPurchaseOpts(Product product, PurchaseTypeZavo purchaseType,
    SceneObject tile, Picture? picture)
    : ConfirmCosmeticPurchaseModalOpts(product, purchaseType, tile, picture)
{
    protected override void ShowPurchased()
    {
        // Takes the price button and padlock off the tile; a tile without one of them is passed
        // over.
        Tile.Find("x_Button_Coins")?.SetActive(false);
        Tile.Find("Padlock")?.SetActive(false);
        ModalController.Instance.CloseModal(UIConstants.Modal.InsuficientFunds);
    }
}
