namespace Zavo;

public sealed class CashCarouselAdvert : LandingCarouselAdvert
{
    public CashCarouselAdvert() : base("qev-cashprompt-title", "advert-cash-words", Look.Good) =>
        _ = AddressablesController.Instance.LoadAddressableByType(
            AddressableData.AddressableSpriteType.Cash, 3, AddPicture("Image"));
}

public sealed class CoinsCarouselAdvert : LandingCarouselAdvert
{
    public CoinsCarouselAdvert() : base("qev-goldprompt-title", "advert-credits-words", Look.Information) =>
        _ = AddressablesController.Instance.LoadAddressableByType(
            AddressableData.AddressableSpriteType.Coins, 3, AddPicture("Image"));
}

public sealed class KitCarouselAdvert : LandingCarouselAdvert
{
    public KitCarouselAdvert() : base("zavo-get-kitted", "advert-kit-words", Look.Information) =>
        UIController.Instance.PopulateKit(AddPicture("Image"), ZavoController.Zavoaccount.Club.Kit.HomeID);
}

public sealed class RewardLadderCarouselAdvert : LandingCarouselAdvert
{
    public RewardLadderCarouselAdvert() : base("zavo-claim-rewards", "advert-ladder-words", Look.Accent) =>
        UIController.Instance.LoadPackImage("Gold", AddPicture("Image"));
}
