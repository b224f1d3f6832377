namespace Zavo;

public sealed class CoinsCarouselAdvert : LandingCarouselAdvert
{
    public CoinsCarouselAdvert() : base("qev-goldprompt-title", "advert-credits-words", Look.Information) =>
        _ = AddressablesController.Instance.LoadAddressableByType(
            AddressableData.AddressableSpriteType.Coins, 3, AddPicture("Image"));
}
