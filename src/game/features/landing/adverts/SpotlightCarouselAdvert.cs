namespace Zavo;

public sealed class SpotlightCarouselAdvert : LandingCarouselAdvert
{
    private readonly Image[] faces;

    public SpotlightCarouselAdvert() : base("zavo-spotlight-new-players", "advert-spotlight-words", Look.Premium) =>
        faces =
        [
            .. Enumerable.Range(1, 4).Select(number => Pictures.AddChild(new Image
            {
                Name = $"Player{number}Image", WaitsForPicture = true, Width = 120, Height = 128, Anchor = Anchor.BottomLeft,
            })),
        ];

    protected override void InitAdvert()
    {
        foreach ((SpotlightPlayer offer, Image face) in ZavoController.Zavoaccount.SpotlightPlayer.Zip(faces))
        {
            if (offer.PlayerData is { } player)
                PlayerPortrait.Load(player, face, isAction: true);
        }
    }
}
