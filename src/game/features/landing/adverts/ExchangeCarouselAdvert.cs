namespace Zavo;

/// <summary>Shows whom the running challenge brings; one that the user has completed comes last.</summary>
public sealed class ExchangeCarouselAdvert : LandingCarouselAdvert
{
    private readonly Image backing = new() { Name = "Cardtype", WaitsForPicture = true, KeepsAspect = false };
    private readonly Image face = new() { Name = "Image", WaitsForPicture = true };

    public ExchangeCarouselAdvert() : base("zavo-new-challenge", "advert-exchange-words", Look.Bad) =>
        Pictures.AddChild(new Panel(Colour.Clear)
        {
            Width = 112, Height = 120, Clips = true, Corner = Look.SmallCorner, Content = [backing, face],
        });

    protected override void InitAdvert()
    {
        DateTime now = CustomerDataController.Instance.ServerTime;
        PlayerExchangeData? running = StaticData.PlayerExchangeChallengeData
            ?.OrderBy(static challenge => ZavoController.Zavoaccount.CompletedExchangeChallenges.Contains(challenge.PK))
            .FirstOrDefault(challenge => challenge.StartDate < now && now < challenge.EndDate);
        if (running == null || ZavoController.Zavoaccount.GetPlayerData(running.PlayerID) is not { } player)
            return;
        PlayerPortrait.Load(player, face, isAction: true);
        UIController.Instance.LoadPlayerCardBackingImage(backing, (CardConstants.PlayerCardType)player.CardType);
    }
}
