/*
 * Confirms a coin purchase with the steps of the cash purchase, but with its own price texts and
 * an empty product name.
 */
using static Zavo.ZavoController;

namespace Zavo;

public sealed class ConfirmCoinsPurchaseModalOpts(Product product, PurchaseTypeZavo purchaseType,
    SceneObject tile, Picture? picture)
    : ConfirmCashPurcahseModalOpts(product, purchaseType, tile, picture)
{
    public override string GetProductName() => "";

    protected override string CostText(Price price) =>
        MonetaryHelpers.GetValueText(Product.GetCostByType(price.ID), price.Symbol);

    /// <summary>
    /// The price's own label wins; an empty one falls back to CostText.
    /// </summary>
    protected override string LabelText(Price price) => price.CostLabel.Length > 0 ? price.CostLabel : CostText(price);
}
