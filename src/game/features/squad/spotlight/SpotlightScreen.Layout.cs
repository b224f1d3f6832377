namespace Zavo;

public sealed partial class SpotlightScreen
{
    private readonly Widget[] playerCardContainers = new Widget[Offers];
    private readonly CostButton[] purchaseButtons = new CostButton[Offers];
    private readonly CostButton refreshSpotlightButton;
    private readonly Text timerTitle, refreshTitle, refreshCounterText, shinyText;

    private SpotlightScreen(out Widget page)
    {
        page = new Row
        {
            Padding = (Look.PageMargin, Zavo.TopBar.Height + 24, Look.PageMargin, 48), Gap = 32,
            Content =
            [
                new Card
                {
                    Name = "StarPlayer", Width = 426, Gather = 0.5f, Floats = false,
                    Fill = Fill.Glow(Colour.Lerp(Look.Surface, Look.Premium, 0.35f), Look.Surface,
                        new Vector2(0.5f, 0.45f), new Vector2(0.9f, 0.55f)),
                    Content = [Offer(0, cardHeight: 532)],
                },
                new Grid
                {
                    Name = "Cards", Columns = 4, Width = 936,
                    Content = [.. Enumerable.Range(1, Offers - 1).Select(i => Offer(i, cardHeight: 304))]
                },
                new Card
                {
                    Name = "Renewal", Grow = 1, Floats = false, Gap = 12,
                    Content =
                    [
                        new Text("", Look.Small) { Name = "TimerTitle" }.As(out timerTitle),
                        new Text("", Look.Figure with { Figures = true }) { Name = "Timer" }.As(out Text timer),
                        new Text("", Look.BodyStrong with { Capitals = true }) { Name = "RefreshTitle", Margin = (0, 32, 0, 0) }
                            .As(out refreshTitle),
                        new CostButton(clicked: Renew) { Name = "RefreshButton" }.As(out refreshSpotlightButton),
                        new Text("", Look.Small) { Name = "RefreshCounter" }.As(out refreshCounterText),
                        new Spacer(),
                        new Text("", Look.Small with { Size = 20, Capitals = true }) { Name = "ShinyText", MaxLines = 6 }
                            .As(out shinyText),
                    ],
                },
            ],
        };
        timer.Add(new SpotlightTimer(timer));
    }

    public static Widget Create() => new SpotlightScreen(out Widget page)
    {
        ScreenID = UIConstants.Screen.Spotlight, TitleKey = ShopPage.Title, HasTooltip = false,
    }.On(page);

    private Column Offer(int index, float cardHeight) => new()
    {
        Name = $"Offer{index}", Gap = index == 0 ? 24 : 12,
        Content =
        [
            playerCardContainers[index] = new Widget { Name = "Card", Height = cardHeight },
            purchaseButtons[index] = new CostButton(index == 0 ? ButtonKind.Premium : ButtonKind.Plain,
                () => PurchasePlayer(OnOffer[index]))
            {
                Name = "x_Button_Coins",
            },
        ],
    };

    /// <summary>The new players may come before the old ones lie face down, so going there never turns a card back up.</summary>
    private static ObjectClipPlayer ClipsOf(PlayerCardFace card) => new(
        new ObjectClip(RefreshSpotlightAnimation.InitialRefresh, Look.Calm)
            .Change(0, 180, degrees => card.FlipDegrees = MathF.Max(card.FlipDegrees, degrees)),
        new ObjectClip(RefreshSpotlightAnimation.FlipOver, 0.6f)
            .Keys(degrees => card.FlipDegrees = degrees, (0.25f, 180), (0.6f, 0))
            .Call(0.25f, card.Get<PlayerCardBase>()!.PlayCardFlipSFX));
}
