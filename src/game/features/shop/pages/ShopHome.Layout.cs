using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

public sealed partial class ShopHome
{
    /// <summary>The carousels keep this much below their tiles for their dots.</summary>
    private const float DotRoom = 40;

    private readonly CarouselBase specialPlayerContainer = new PlayerCardCarousel(), bundleContainer =
        new CosmeticBundleCarousel();
    private readonly CarouselBase specialPackContainer = new CustomPackCarousel();
    private readonly Widget leftItemsContainer, soldOut, cardContainer;
    private readonly Button seasonPassUpgradeContainer, seasonPassContainer, RewardLadderAdvert;
    private readonly Text upgradeTitle, premiumTitle, level, spotlightTitle, ladderTitle, ladderClaim;
    private readonly List<(Text Point, string Key)> bulletPoints = [];

    private ShopHome(out Widget page) : base(Screen.ShopHome) => page = new Widget
    {
        Content =
        [
            new Row
            {
                Name = "ScreenContainer", Padding = Room with { Bottom = 16 },
                Content =
                [
                    new Row
                    {
                        Name = "LeftItems", Grow = 1,
                        Content =
                        [
                            Slot("SpecialPlayerContainer", specialPlayerContainer),
                            Slot("BundleSlot", bundleContainer),
                            Slot("SpecialPackSlot", specialPackContainer),
                            new Widget { Name = "SoldOut", Grow = 1 }.As(out soldOut),
                        ],
                    }.As(out leftItemsContainer),
                    new Column
                    {
                        Name = "RightItems", Width = 512, Margin = (0, 0, 0, DotRoom),
                        Content =
                        [
                            GoldPassOffer(out upgradeTitle).As(out seasonPassUpgradeContainer),
                            GoldPassLevel(out premiumTitle, out level).As(out seasonPassContainer),
                            Spotlight(out spotlightTitle, out cardContainer),
                            RewardLadder(out ladderTitle, out ladderClaim).As(out RewardLadderAdvert),
                        ],
                    },
                ],
            },
        ],
    };

    public static Widget Create()
    {
        var screen = new ShopHome(out Widget page);
        page.Add(screen);
        page.Add(new ShopProductsRefresh());
        return page;
    }

    private static ShopCarouselView Slot(string name, CarouselBase carousel) =>
        carousel.On(new ShopCarouselView { Name = name, Grow = 1, IsLooped = true });

    private Button GoldPassOffer(out Text title) => Advert(
        "SeasonPass", Look.Premium, OpenSeasonPass,
        Heading(Icons.Star, Look.Premium, out title),
        Point("Point1", "double-xp"),
        Point("Point2", "more-rewards"),
        Point("Point3", "faster-pack-openings"),
        Point("Point4", "qev-ad-free-star"));

    private static Button GoldPassLevel(out Text title, out Text level) => Advert(
        "SeasonPassUnlocked", Look.Premium, OpenSeasonPass,
        Heading(Icons.Star, Look.Premium, out title),
        new Text("", Look.Title with { Capitals = true }) { Name = "Level", Align = 0.5f }.As(out level));

    private static Button Spotlight(out Text title, out Widget cards) => Advert(
        "PlayerSpotlightAdvert", Look.Good, static () => UIController.Instance.ChangeScreen(Screen.Spotlight),
        Heading(Icons.People, Look.Good, out title),
        new Widget { Name = "Cards", Grow = 1 }.As(out cards));

    private static Button RewardLadder(out Text title, out Text claim) => Advert(
        "RewardLadderAdvert", Look.Accent, static () => Events.Emit(new RewardLadderPurchaseModalOpts()),
        Heading(
            Icons.Gift, Look.Accent, out title,
            new Text("", Look.SmallStrong with { Colour = Look.Accent, Capitals = true }) { Name = "BundleTitle" }
                .As(out claim)));

    private static void OpenSeasonPass() => ModalController.Instance.ShowModal(UIConstants.Modal.SeasonPass);

    /// <summary>Takes the height that is left over when one of its lines does.</summary>
    private static LitButton Advert(string name, Colour light, Action open, params Widget[] lines) => new(light.WithAlpha(0.5f))
    {
        Name = name, Clicked = open, Padding = Look.Padding, Clips = true, Grow = lines.Max(static line => line.Grow),
        Content = [new Column { Name = "Container", Gap = 12, Content = lines }],
    };

    private static Row Heading(Shape sign, Colour colour, out Text title, Widget? aside = null) => new()
    {
        Name = "Heading", Gap = 16, ContentAnchor = Anchor.MiddleLeft,
        Content =
        [
            new Disc(sign, colour),
            new Text("", Look.BodyStrong with { Capitals = true })
            {
                Name = "ProductTitle", Grow = 1, MaxLines = 2,
            }.As(out title),
            aside ?? new Icon(Icons.Right, Look.Quiet),
        ],
    };

    private Row Point(string name, string key)
    {
        var words = new Text("", Look.SmallStrong with { Capitals = true }) { Name = name, Grow = 1, MaxLines = 2 };
        bulletPoints.Add((words, key));
        return new Row
        {
            Gap = 30, Margin = (14, 0, 0, 0), ContentAnchor = Anchor.MiddleLeft,
            Content = [new Icon(Icons.Check, Look.Premium) { Width = 28, Height = 28 }, words],
        };
    }
}
