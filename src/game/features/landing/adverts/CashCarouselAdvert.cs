namespace Zavo;

public sealed class CashCarouselAdvert : LandingCarouselAdvert
{
    public CashCarouselAdvert() : base("qev-cashprompt-title", "advert-cash-words", Look.Good) =>
        _ = AddressablesController.Instance.LoadAddressableByType(
            AddressableData.AddressableSpriteType.Cash, 3, AddPicture("Image"));
}
