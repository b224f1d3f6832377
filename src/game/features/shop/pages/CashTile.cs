using static Zavo.AddressableData;

namespace Zavo;

/// <summary>An amount of cash for credits.</summary>
public sealed class CashTile : ShopTile
{
    /// <param name="heap">Which picture, from 1 for the smallest amount.</param>
    public CashTile(Product product, int heap) : base(
        product, ZavoController.PurchaseTypeZavo.premiumCurrency, Helpers.FormatNumberString(product.Quantity), Look.Premium,
        new Image { Name = "ProductImage", WaitsForPicture = true, Margin = heap == 1 ? 64 : 0 }.As(out Image image),
        Translation.GetText("zavo-cash"))
    {
        (Title.Name, Title.Style) = ("ProductAmount", Look.Figure);
        _ = AddressablesController.Instance.LoadAddressableByType(AddressableSpriteType.Cash, heap, image);
        Ask = () => ZavoController.Instance.Events.Emit(new ConfirmCashPurcahseModalOpts(product, this, image.Picture));
    }
}
