namespace Zavo;

public sealed partial class PostMatchScreen
{
    public const int AboveTheMatch = 10;

    private readonly MatchStatsUI matchStats = new();
    private readonly Widget page, cover, result, figures, bestPlayer, spinner, rewards, packPanel, smallRewards;
    private readonly Widget divisionChange, promotion, relegated;
    private readonly Widget expiry, expiredCardsPart, expiredCards, expiredAbilitiesPart, expiredAbilities, buttons;
    private readonly MatchBackdrop backgroundStadium;
    private readonly ClubPlate team1, team2;
    private readonly Text score, verdict, divisionName, connectionText, keptText, changeText, packName;
    private readonly Image divisionImage, divisionGlow, divisionCrest, trophy, packImage;
    private readonly Button continueButton, doubleRewardButton, leaveButton;
    private readonly Widget pack, loading;
    private readonly PlayerCardFace bestFace = PlayerCardFace.Create(CardConstants.CardSize.Large);
    private readonly PlayerCardBase bestCard;
    private readonly RewardTile cash, credits, points;

    private PostMatchScreen()
    {
        result = new Row
        {
            Name = "Result", Gap = 32, ContentAnchor = Anchor.MiddleLeft, Anchor = Anchor.TopCentre, Margin = (0, 56, 0, 0),
            Content =
            [
                team1 = new ClubPlate(140) { Name = "Team1" },
                new Column
                {
                    Width = 400, Gap = 0, ContentAnchor = Anchor.TopCentre,
                    Content =
                    [
                        verdict = new Text("", Look.Title) { Name = "Verdict" },
                        score = new Text("", Look.BigNumber with { Size = 128, Figures = true }) { Name = "Score" },
                        new Row
                        {
                            Name = "Division", Gap = 12, ContentAnchor = Anchor.MiddleLeft,
                            Content =
                            [
                                new Widget
                                {
                                    Width = 44, Height = 48,
                                    Content =
                                    [
                                        divisionGlow = new Image
                                        {
                                            Name = "DevGlow", WaitsForPicture = true, Opacity = 0.25f, Scale = 1.2f
                                        },
                                        divisionImage = new Image { Name = "Image", WaitsForPicture = true },
                                    ],
                                },
                                divisionName = new Text("", Look.Body with { Colour = Look.Quiet }) { Name = "name" },
                            ],
                        },
                    ],
                },
                team2 = new ClubPlate(140) { Name = "Team2" },
            ],
        };
        packPanel = new Row
        {
            Name = "Panel1",
            Content =
            [
                divisionChange = Tile("DivisionUpdate", changeText = Caption(),
                    divisionCrest = Picture("DivImage"), trophy = Picture("TrophyImage").Hidden(),
                    promotion = Arrow("Promotion", Icons.Up, Look.Good), relegated = Arrow("Relegated", Icons.Down, Look.Bad)),
                pack = Tile("Packs", packName = Caption(), packImage = Picture("Image")).Hidden(),
            ],
        }.Hidden();
        smallRewards = new Row
        {
            Name = "Panel2",
            Content =
            [
                cash = new RewardTile("Cash", "match-reward-cash", new Coin(Currency.Coins) { Width = 112, Height = 112 }),
                credits = new RewardTile("Credits", "match-reward-credits",
                    new Coin(Currency.Gems) { Width = 112, Height = 112 }),
                points = new RewardTile("XP", "match-reward-points",
                    new Icon(Icons.Star, Look.Accent) { IsFilled = true, Width = 112, Height = 112 }),
            ],
        }.Hidden();
        expiry = new Row
        {
            Name = "ExpiringCards", Gap = 64,
            Content =
            [
                expiredCardsPart = Expired("ExpiringCards", "qev-expiring-shiny-cards", expiredCards = new Row { Gap = 8 }),
                expiredAbilitiesPart = Expired(
                    "ExpiringSpecialAbilities", "qev-expiring-abilities",
                    expiredAbilities = new Row { Name = "Ability", Gap = 16 }),
            ],
        }.Hidden();
        rewards = new Column
        {
            Name = "Rewards", Anchor = Anchor.Centre, Margin = (0, 200, 0, 0), ContentAnchor = Anchor.TopCentre,
            Content = [new Row { Content = [packPanel, smallRewards] }, expiry],
        };
        buttons = new Row
        {
            Name = "Buttons", Anchor = Anchor.BottomCentre, Margin = 56,
            Content =
            [
                doubleRewardButton = new Button(Translation.GetText("qev-double-cash-title"), icon: Icons.Play)
                {
                    Name = "DoubleReward",
                }.Hidden(),
                continueButton = new Button(Translation.Upper("zavo-continue"), ButtonKind.Main, clicked: Continue)
                {
                    Name = "Primary", MinWidth = 360, IsFirstFocus = true,
                }.Hidden(),
            ],
        };
        spinner = new Column
        {
            Name = "LoadSpinnerModal", Anchor = Anchor.TopCentre, Gap = 12, ContentAnchor = Anchor.TopCentre,
            Content =
            [
                loading = new Row
                {
                    Name = "LoadingPanel", ContentAnchor = Anchor.MiddleLeft,
                    Content = [new Spinner(36), connectionText = new Text("", Look.BodyStrong) { Name = "ConnectionText" }],
                },
                keptText = new Text("", Look.Small) { Name = "Kept" }.Hidden(),
                leaveButton = new Button(Translation.GetText("match-to-menu"), clicked: Leave) { Name = "ToMenu" }.Hidden(),
            ],
        }.Hidden();
        bestCard = bestFace.Get<PlayerCardBase>()!;
        bestPlayer = new Column
        {
            Name = "BestPlayer", Gap = 12, ContentAnchor = Anchor.TopCentre,
            Content = [new Text(Translation.GetText("match-best-player"), Look.BodyStrong), bestFace],
        }.Hidden();
        Widget sheet = matchStats.Build();
        sheet.Width = 860;
        figures = new Row
        {
            Name = "Figures", Gap = 56, ContentAnchor = Anchor.MiddleLeft, Anchor = Anchor.Centre, Margin = (0, 320, 0, 0),
            Content = [bestPlayer, new Column { Gap = 0, Content = [sheet, spinner] }],
        };
        page = new Widget
        {
            Order = AboveTheMatch, Back = static () => { },
            Content =
            [
                cover = new Panel(Look.GroundTop) { Corner = 0 },
                backgroundStadium = new MatchBackdrop { Name = "BackgroundStadium" }.Hidden(),
                new Widget
                {
                    Name = "Container", Anchor = Anchor.Centre, Width = 1920, Height = 1080,
                    Content = [new Widget { Name = "Content", Content = [result, figures, rewards] }, buttons],
                },
            ],
        };
    }

    public static Widget Create()
    {
        var screen = new PostMatchScreen { ScreenID = UIConstants.Screen.PostMatch, HasTooltip = false, ShowTopBar = false };
        screen.page.Add(screen);
        screen.page.Add(
            new ObjectClipPlayer(new ObjectClip("PostMatchScreenPart2", 0.9f).Change(0, 1, screen.DealTiles, Ease.Line)));
        return screen.page;
    }

    private static Text Caption() => new("", Look.BodyStrong) { Name = "Text", Align = 0.5f };

    private static Image Picture(string name) => new() { Name = name, WaitsForPicture = true };

    private static Widget Arrow(string name, Shape sign, Colour colour) =>
        new Icon(sign, colour) { Name = name, Anchor = Anchor.TopRight, Width = 64, Height = 64 }.Hidden();

    private static Card Tile(string name, Widget words, params Widget[] pictures) => new()
    {
        Name = name, Width = 300, Height = 320, Gap = 12, Content = [new Widget { Grow = 1, Content = pictures }, words],
    };

    private static Widget Expired(string name, string titleKey, Widget holder) => new Column
    {
        Name = name, Gap = 8, ContentAnchor = Anchor.TopCentre,
        Content = [new Text(Translation.GetText(titleKey), Look.Small) { Name = "Title" }, holder],
    }.Hidden();

    /// <summary>One after the other, from the left.</summary>
    private void DealTiles(float share)
    {
        Widget[] tiles = [.. new[] { divisionChange, pack, cash, credits, points }.Where(static tile => tile.ActiveSelf)];
        for (int i = 0; i < tiles.Length; i++)
        {
            float dealt = Math.Clamp(share * (tiles.Length + 1) - i, 0, 2) / 2;
            (tiles[i].Opacity, tiles[i].Offset) = (dealt, new Vector2(0, 40 * (1 - dealt) * (1 - dealt)));
        }
    }

    private sealed class RewardTile : Card
    {
        public RewardTile(string name, string key, Widget sign)
        {
            (Name, Width, Height, Gap, sign.Anchor) = (name, 300, 320, 4, Anchor.Centre);
            Content =
            [
                new Widget { Grow = 1, Content = [sign] },
                new Widget { Name = "TextPanel", Content = [Value] },
                new Text(Translation.GetText(key), Look.Small) { Align = 0.5f },
            ];
        }

        public Text Value { get; } = new("", Look.Figure with { Figures = true }) { Name = "Value", Align = 0.5f };
    }
}
