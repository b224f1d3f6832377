using static Zavo.AudioController;

namespace Zavo;

public sealed partial class RewardPackContentsModal
{
    private readonly StateAnimator animator = new();
    private readonly PlayersOpeningAnimation reveal;
    private readonly Widget otherRewards, cardArea, summaryPage, howToWear;
    private readonly Image packImage;
    private readonly Sunburst rays;
    private readonly PackFireParticleEffect flames;
    private readonly PackSummary summary;
    private readonly CurrencyCoutnerPackOpening currencyCounter;
    private readonly SquadCapWarningText squadCapWarning = new();
    private readonly Button skipButton, collectButton;

    private RewardPackContentsModal(out Widget page)
    {
        page = new Widget
        {
            Back = GoOn,
            Content =
            [
                new Widget { Name = "TapArea", PointerPressed = static () => Events.Emit(new SkippedRewardAnimation()) },
                new Sunburst().As(out rays),
                new PackFireParticleEffect().As(out flames),
                new Image { Name = "PackImage", Height = 560, Anchor = Anchor.Centre, WaitsForPicture = true, Opacity = 0 }
                    .As(out packImage),
                new Widget { Name = "OtherRewards" }.As(out otherRewards),
                new Widget { Name = "Cards", IgnoresPointer = true, Interactable = false }.As(out cardArea).Hidden(),
                new Column
                {
                    Name = "PackSummary", Padding = (Look.PageMargin, 40, Look.PageMargin, 152), Gap = 8,
                    Content =
                    [
                        new Widget
                        {
                            Height = 80,
                            Content =
                            [
                                new Text(Translation.GetText("pack-summary"), Look.PageTitle)
                                {
                                    Name = "Title", Anchor = Anchor.Centre
                                },
                                new CurrencyCoutnerPackOpening { Anchor = Anchor.MiddleRight }.As(out currencyCounter),
                            ],
                        },
                        new PackSummary { Grow = 1 }.As(out summary),
                        SeasonWidgets.Centred("HowToWear", Translation.GetText("received-item-words"), Look.Body)
                            .As(out howToWear).Hidden(),
                        new Text("", Look.BodyStrong with { Colour = Look.Premium }) { Name = "SquadCapWarning", Align = 0.5f }
                            .As(out Text warning),
                    ],
                }.As(out summaryPage).Hidden(),
                PackWidgets.SkipButton(SkipAnimation).As(out skipButton),
                PackWidgets.CollectButton(CollectPackContents).As(out collectButton).Hidden(),
            ],
        };
        warning.Add(squadCapWarning);
        page.Add(animator.With("Idle", new ObjectClip("Idle", 0)).With("PackExplosion", Explosion())
            .With("PackSummary", SummaryClip()));
        reveal = page.Add(new PlayersOpeningAnimation(cardArea, rays, flames, animator));
        // It is there as long as something moves.
        skipButton.Add(new StandsWhileAway());
    }

    public static Widget Create() =>
        new RewardPackContentsModal(out Widget page) { ModalID = UIConstants.Modal.RewardPackContents }.On(page);

    private static Widget PopUp(string amount, string name, SoundEffect sound, out Image picture)
    {
        var popUp = new Widget
        {
            Name = "PopUp", IgnoresPointer = true,
            Content =
            [
                new Sunburst { Colour = Look.Information }.As(out Sunburst light),
                new Column
                {
                    Anchor = Anchor.Centre, ContentAnchor = Anchor.TopCentre, Opacity = 0,
                    Content =
                    [
                        new Image { Name = "ItemImage", Width = 440, Height = 360, WaitsForPicture = true }.As(out picture),
                        new Text(amount, Look.BigNumber) { Name = "Amount" }.Hidden(amount == ""),
                        new Text(name, Look.Section) { Name = "RewardName" }.Hidden(name == ""),
                    ],
                }.As(out Widget item),
            ],
        };
        popUp.Add(new StateAnimator().With("PopUp", new ObjectClip("PopUp", 1.3f).Pops(item, 0, sound).Shines(light, 0)));
        return popUp.Hidden();
    }

    private ObjectClip Explosion() => new ObjectClip("PackExplosion", 0.95f)
        .Keys(opacity => packImage.Opacity = opacity, (0, 0), (0.12f, 1), (0.75f, 1), (0.95f, 0))
        .Keys(scale => packImage.Scale = scale, (0, 0.8f), (0.2f, 1), (0.7f, 0.92f), (0.95f, 1.4f))
        .Trembles(packImage, 0.2f, 0.75f)
        .Call(0.75f, () => flames.InitParticleEffect(players.LastOrDefault()?.CardType ?? flames.bestCardType));

    private ObjectClip SummaryClip() => new ObjectClip("PackSummary", Look.Calm)
        .Change(0, 1, opacity => summaryPage.Opacity = opacity)
        .Call(0, () =>
        {
            (packImage.Opacity, rays.Reach) = (0, 0);
            cardArea.SetActive(false);
            summaryPage.SetActive(true);
            currencyCounter.ToggleCurrencyObjects();
        });
}
