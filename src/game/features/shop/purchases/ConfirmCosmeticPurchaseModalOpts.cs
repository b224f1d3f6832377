using static Zavo.ZavoController;

namespace Zavo;

public class ConfirmCosmeticPurchaseModalOpts(Product product, PurchaseTypeZavo purchaseType, SceneObject tile, Picture? picture)
    : ConfirmTilePurchaseModalOpts(product, purchaseType, tile, picture)
{
    protected override void InitModalData()
    {
        base.InitModalData();
        Instance.Events.AddListener<AwaitingShopRegen>(CloseForNewOffers);
    }

    protected override void SetTileInteractable(bool interactable)
    {
        base.SetTileInteractable(interactable);
        // A press on one of the stadium's cells only picks it, also while it is being bought.
        (Tile as ShopTile)?.Interactable = interactable;
    }

    protected override void ShowPurchased() => (Tile as ShopTile)?.ShowPurchased();

    /// <summary>What is asked about is no longer on offer. A dialog that was answered before has nothing left to close.</summary>
    private void CloseForNewOffers(AwaitingShopRegen _)
    {
        Instance.Events.RemoveListener<AwaitingShopRegen>(CloseForNewOffers);
        if (contentContainer.IsAlive)
            CloseModal();
    }
}
