using static Zavo.ZavoController;

namespace Zavo;

/// <summary>
/// A purchase that its tile in the shop follows: it shows a spinner and can't be pressed until the result is there.
/// </summary>
public abstract class ConfirmTilePurchaseModalOpts : ConfirmShopPurchaseModalOpts
{
    private const string PayButton = "x_Button_Coins";

    protected ConfirmTilePurchaseModalOpts(Product product, PurchaseTypeZavo purchaseType, SceneObject tile, Picture? picture)
        : base(product, purchaseType, picture, false)
    {
        ButtonContainer = tile;
        OnConfirm = PurchaseOnTile;
    }

    protected SceneObject Tile => ButtonContainer!;

    /// <summary>The tile may have left the page meanwhile; then nothing is left to change.</summary>
    protected abstract void ShowPurchased();

    protected virtual void SetTileInteractable(bool interactable)
    {
        if (Tile.Find<Button>(PayButton) is { } pay)
            pay.Interactable = interactable;
    }

    private void PurchaseOnTile()
    {
        SceneObject? spinner = ResourceController.LoadSpinner(Tile);
        SetTileInteractable(false);
        Purchase(
            completed: () => End(ShowPurchased),
            failed: () => End(() => SetTileInteractable(true)));

        void End(Action show)
        {
            spinner?.Destroy();
            if (Tile.IsAlive)
                show();
        }
    }
}
