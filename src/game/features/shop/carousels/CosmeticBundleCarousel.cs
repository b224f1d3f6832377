namespace Zavo;

public sealed class CosmeticBundleCarousel : CarouselBase
{
    protected override CarouselCellBase MakeCell() => new();

    protected override async void OnCarouselClicked(Product product) => ZavoController.Instance.Events.Emit(
        new ConfirmPackPurchaseModalOpts(product, ZavoController.PurchaseTypeZavo.premiumCurrency, await LoadPicture(product)));

    protected override Task<Picture?> LoadPicture(Product product) => AddressablesController.Instance.GetAddressableSprite(
        AddressableData.AddressableSpriteType.CosmeticBundles, int.TryParse(product.metaData?.SK, out int id) ? id : 0);
}
