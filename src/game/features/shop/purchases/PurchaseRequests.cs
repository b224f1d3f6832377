using static Zavo.ZavoController;

namespace Zavo;

public sealed class InsuficientFundsModalOpts : BaseModalEvent
{
    public readonly ZavoController.PurchaseTypeZavo PurchaseType;
    public readonly int Amount;

    public InsuficientFundsModalOpts(ZavoController.PurchaseTypeZavo purchaseType, int amount)
    {
        ModalID = UIConstants.Modal.InsuficientFunds;
        PurchaseType = purchaseType;
        Amount = amount;
    }
}

/// <summary>Cash is bought with credits, as often as one likes.</summary>
public class ConfirmCashPurcahseModalOpts : ConfirmTilePurchaseModalOpts
{
    public ConfirmCashPurcahseModalOpts(Product product, SceneObject tile, Picture? picture)
        : this(product, PurchaseTypeZavo.premiumCurrency, tile, picture) { }

    protected ConfirmCashPurcahseModalOpts(Product product, PurchaseTypeZavo purchaseType, SceneObject tile, Picture? picture)
        : base(product, purchaseType, tile, picture) { }

    protected override void ShowPurchased()
    {
        SetTileInteractable(true);
        ModalController.Instance.CloseModal(UIConstants.Modal.InsuficientFunds);
    }
}

public sealed class ConfirmCoinsPurchaseModalOpts(Product product, PurchaseTypeZavo purchaseType,
    SceneObject tile, Picture? picture)
    : ConfirmCashPurcahseModalOpts(product, purchaseType, tile, picture)
{
    public override string GetProductName() => "";

    protected override string CostText(Price price) =>
        MonetaryHelpers.GetValueText(Product.GetCostByType(price.ID), price.Symbol);

    protected override string LabelText(Price price) => price.CostLabel.Length > 0 ? price.CostLabel : CostText(price);
}

public sealed class ConfirmStadiumCosmeticPurchaseOpts(Product product, PurchaseTypeZavo purchaseType,
    SceneObject tile, Picture? picture)
    : ConfirmCosmeticPurchaseModalOpts(product, purchaseType, tile, picture)
{
    protected override void ShowPurchased()
    {
        Tile.Find("x_Button_Coins")?.SetActive(false);
        Tile.Find("Padlock")?.SetActive(false);
        ModalController.Instance.CloseModal(UIConstants.Modal.InsuficientFunds);
    }
}

public sealed class ConfirmPackPurchaseModalOpts : ConfirmShopPurchaseModalOpts
{
    public Picture? packSprite { get; }

    public ConfirmPackPurchaseModalOpts(Product product, PurchaseTypeZavo purchaseType, Picture? packPicture)
        : base(product, purchaseType, packPicture, true)
    {
        packSprite = packPicture;
        freecurrencyPurchase = purchaseType == PurchaseTypeZavo.FreeCurrency;
        OnConfirm = () =>
        {
            Purchase();
            CloseModal();
        };
    }
}
