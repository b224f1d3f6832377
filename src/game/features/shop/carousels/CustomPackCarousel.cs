namespace Zavo;

public sealed class CustomPackCarousel : CarouselBase
{
    protected override CarouselCellBase MakeCell() => new CarouselCellPack();

    protected override void OnCarouselClicked(Product product) =>
        ZavoController.Instance.Events.Emit(new PackConfirmModalOpts(product, ZavoController.PurchaseTypeZavo.premiumCurrency));

    protected override Task<Picture?> LoadPicture(Product product) =>
        AddressablesController.Instance.GetAddressableSprite(AddressableData.AddressableSpriteType.Packs,
            (int)PackTile.TypeOf(product));
}
