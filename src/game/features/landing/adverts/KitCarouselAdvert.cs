namespace Zavo;

public sealed class KitCarouselAdvert : LandingCarouselAdvert
{
    public KitCarouselAdvert() : base("zavo-get-kitted", "advert-kit-words", Look.Information) =>
        UIController.Instance.PopulateKit(AddPicture("Image"), ZavoController.Zavoaccount.Club.Kit.HomeID);
}
