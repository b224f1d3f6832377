namespace Zavo;

public sealed class RewardLadderCarouselAdvert : LandingCarouselAdvert
{
    public RewardLadderCarouselAdvert() : base("zavo-claim-rewards", "advert-ladder-words", Look.Accent) =>
        UIController.Instance.LoadPackImage("Gold", AddPicture("Image"));
}
