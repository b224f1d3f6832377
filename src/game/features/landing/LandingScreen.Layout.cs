using Modal = Zavo.UIConstants.Modal;
using NotificationBlobType = Zavo.ZavoConstants.NotificationBlobType;
using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

public sealed partial class LandingScreen
{
    private readonly SeasonPassAdvert seasonpassAdvert;
    private readonly ShowcasePlayer showcase;
    private readonly NextFixturePanel nextFixture;
    private readonly ShopCarouselView landingCarousel;
    private readonly Text clubLevelCaption, clubLevel;
    private readonly List<PageTile> tiles = [];

    private LandingScreen(out Widget page) => page = new Widget
    {
        Content =
        [
            new StadiumEvening(),
            new Panel(Look.GroundTop.WithAlpha(0.45f)) { Name = "Dimming", Corner = 0 },
            new Column
            {
                Name = "LandingOverlay", Padding = (Look.PageMargin, Zavo.TopBar.Height, Look.PageMargin, 40),
                MaxHeight = 1_440,
                Content =
                [
                    new Row
                    {
                        Name = "Panels", Gap = 32, Grow = 1,
                        Content =
                        [
                            new Column
                            {
                                Name = "LeftPanel", Width = 416,
                                Content = [TopButtons(), FreePack.Create(), AdvertSlots(out seasonpassAdvert)],
                            },
                            new Column
                            {
                                Name = "PlayerSection", Width = 464,
                                Content =
                                [
                                    ClubLevel(out clubLevelCaption, out clubLevel),
                                    new ShowcasePlayer(PressShowcase) { Grow = 1 }.As(out showcase),
                                    SpotlightLandingPromo.Create()
                                ],
                            },
                            new Column
                            {
                                Name = "RightPanel", Grow = 1,
                                Content =
                                [
                                    new NextFixturePanel(ViewOpponent)
                                    {
                                        Grow = 1, Fill = Look.GroundBottom.WithAlpha(0.88f), Floats = false,
                                    }.As(out nextFixture),
                                    new Row { Name = "PlayRow", Content = [PlayButton(), PackSlot.Create()] },
                                    Adverts(out landingCarousel),
                                ],
                            },
                        ],
                    },
                    BottomPanel(),
                ],
            },
        ],
    };

    public static Widget Create()
    {
        var screen = new LandingScreen(out Widget page)
        {
            ScreenID = Screen.Landing, VisitEvent = "visitOverview", ShowBottomBar = false, HasTooltip = false,
        };
        page.Add(screen);
        page.Add<LandingScreenAnimatorController>();
        page.Add(new SpotlightTimer());
        return page;
    }

    private static Panel ClubLevel(out Text caption, out Text level) => new()
    {
        Name = "ClubLevel", Edge = Look.Line, Height = Look.ControlHeight, Padding = (24, 0),
        Content =
        [
            new Text("", Look.BodyStrong) { Name = "Caption", Anchor = Anchor.MiddleLeft }.As(out caption),
            new Text("", Look.Section with { Colour = Look.Good }) { Name = "Level", Anchor = Anchor.MiddleRight }.As(out level),
        ],
    };

    private Grid TopButtons() => new()
    {
        Name = "TopButtons", Columns = 2, Gap = 16, CellHeight = 120,
        Content =
        [
            Tile("Collection", "qev-collection", Icons.Heart, Look.Information, () => Open(Modal.Collection)),
            Tile("Challenges", "zavo-challenges", Icons.Flag, Look.Good, RaiseChallenges, NotificationBlobType.Challenges),
            Tile("Trophy", "zavo-trophy-cabinet", Icons.Trophy, Look.Premium, () => Open(Modal.TrophyCabinet)),
            Tile("Leaderboards", "zavo-leaderboards", Icons.Chart, Look.Accent, ShowLeaderboards),
        ],
    };

    private static Column AdvertSlots(out SeasonPassAdvert advert) => new()
    {
        Name = "AdvertSlots", Grow = 1,
        Content =
        [
            new SeasonPassAdvert(() => Open(Modal.SeasonPass)) { Grow = 1 }.As(out advert),
            NotificationBlob.Create(NotificationBlobType.SeasonPass),
        ],
    };

    private static Widget Adverts(out ShopCarouselView carousel) => new()
    {
        Name = "CarouselContainer", Height = 184,
        Content = [new ShopCarouselView { Name = "AdvertsContainer", IsLooped = true }.As(out carousel)],
    };

    private Widget BottomPanel() => new()
    {
        Name = "BottomPanel", Height = 104,
        Content =
        [
            new Grid
            {
                Name = "LayoutGroup", Columns = 5, CellHeight = 104,
                Content =
                [
                    Way("Tactics", "zavo-tactics", Icons.Swap, Look.Accent, Screen.Tactics),
                    Way("Training", "zavo-training", Icons.Bolt, Look.Premium, Screen.Facilities, NotificationBlobType.Training),
                    Way(
                        "Exchange", "zavo-exchange", Icons.People, Look.Information, Screen.PlayerExchangeOptions,
                        NotificationBlobType.Exchange),
                    Way("Shop", "shop", Icons.Shop, Look.Bad, Screen.ShopHome, NotificationBlobType.Shop),
                    Way("Club", "zavo-club", Icons.Home, Look.Good, Screen.ClubUpgrade, NotificationBlobType.ClubLevelUpgrade),
                ],
            },
        ],
    };

    private static Button PlayButton()
    {
        var play = new QuonButton(kind: ButtonKind.Main)
        {
            Name = "PlayMatchBtn", Height = 112, Style = Look.Section with { Size = 44, Weight = FontWeight.Bold },
            Grow = 1, IsFirstFocus = true,
        };
        play.Add(new PlayButtonScript());
        return play;
    }

    private PageTile Tile(
        string name, string key, Shape sign, Colour colour, Action open, NotificationBlobType blob = NotificationBlobType.None) =>
        Keep(new PageTile(key, sign, colour, open) { Name = name }, blob);

    private PageTile Way(
        string name, string key, Shape sign, Colour colour, Screen screen,
        NotificationBlobType blob = NotificationBlobType.None) =>
        Keep(new PageTile(key, sign, colour, () => GoTo(screen), isWide: true) { Name = name }, blob);

    private PageTile Keep(PageTile tile, NotificationBlobType blob)
    {
        tiles.Add(tile);
        if (blob != NotificationBlobType.None)
            tile.AddChild(NotificationBlob.Create(blob));
        return tile;
    }
}
