namespace Zavo;

public sealed class PlayerCardCarousel : CarouselBase
{
    protected override CarouselCellBase MakeCell() => new CarouselCellCard();

    protected override void OnCarouselClicked(Product product) => ZavoController.Instance.Events.Emit(
        new ConfirmPlayerPurchaseOpts(product, ZavoController.PurchaseTypeZavo.premiumCurrency, carouselView));
}
