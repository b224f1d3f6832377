using static Zavo.SeasonWidgets;

namespace Zavo;

public sealed partial class EndofSeasonRewardLadderScreen
{
    private readonly Text screenTitle, creditsText, clubValueText, rewardTitle, rewardClubValue;
    private readonly Image rewardPack;
    private readonly TierCards rewardCards;
    private readonly CostButton openButton;
    private readonly Button undoButton;
    private readonly ScrollView tierList;
    private readonly Widget creditsOffer;

    private EndofSeasonRewardLadderScreen(out Widget page) => page = new Widget
    {
        Content =
        [
            new Column
            {
                Name = "Content", Padding = (Look.PageMargin, 56),
                Content =
                [
                    new Row
                    {
                        Name = "TopPanel", ContentAnchor = Anchor.MiddleLeft, Gap = 16,
                        Content =
                        [
                            new Text("", Look.PageTitle) { Name = "ScreenTitle", Grow = 1 }.As(out screenTitle),
                            new Text(Translation.GetText("zavo-current-club-value"), Look.Small with { Capitals = true }),
                            new Text("", Look.Section) { Name = "OwnClubValue", Margin = (0, 0, 32, 0) }.As(out clubValueText),
                            new Coin(Currency.Credits) { Width = 44, Height = 44 },
                            new Text("", Look.Section) { Name = "OwnCredits" }.As(out creditsText),
                        ],
                    },
                    new Row
                    {
                        Grow = 1,
                        Content =
                        [
                            new Floodlit(Look.Premium)
                            {
                                Name = "CurrentReward", Width = 560, Gap = 8,
                                Content =
                                [
                                    Centred("Banner", Translation.GetText("zavo-current-reward"),
                                        Look.BodyStrong with { Capitals = true }),
                                    Square("Pack", 360).As(out rewardPack),
                                    Centred("RewardTitle", "", Look.Title).As(out rewardTitle),
                                    new Row
                                    {
                                        Gap = 12,
                                        Content =
                                        [
                                            new Text(Translation.GetText("zavo-club-value"), QuietBody),
                                            new Text("", Look.BodyStrong) { Name = "ClubValue" }.As(out rewardClubValue),
                                        ],
                                    },
                                    new Spacer(),
                                    Centred("Contains", Translation.GetText("zavo-contains"),
                                        Look.Small with { Capitals = true }),
                                    new TierCards().As(out rewardCards),
                                    new Spacer(),
                                    new Row
                                    {
                                        Anchor = Anchor.TopEdge, Gap = 16,
                                        Content =
                                        [
                                            new Button(Translation.GetText("season-undo"), icon: Icons.Down, clicked: Undo)
                                            {
                                                Name = "UndoButton",
                                            }.As(out undoButton).Hidden(),
                                            new CostButton(ButtonKind.Main, Open)
                                            {
                                                Name = "OpenButton", Grow = 1, IsFirstFocus = true
                                            }
                                                .As(out openButton),
                                        ],
                                    },
                                ],
                            },
                            new Column
                            {
                                Grow = 1, Gap = 16,
                                Content =
                                [
                                    new ScrollView { Name = "Tiers", Grow = 1, Scrolled = new Column { Gap = 16 } }
                                        .As(out tierList),
                                    new Row
                                    {
                                        Gap = 16, ContentAnchor = Anchor.MiddleLeft,
                                        Content =
                                        [
                                            TierCards.Backing((int)CardConstants.PlayerCardType.Gold, isPick: true),
                                            new Text(Translation.GetText("zavo-player-pick-description"), Look.Small)
                                            {
                                                Grow = 1, MaxLines = 2,
                                            },
                                        ],
                                    },
                                ],
                            },
                        ],
                    },
                ],
            },
            new Panel(Fill.Down(Look.GroundTop, Look.GroundBottom))
            {
                Name = "CreditsOffer", Corner = 0, IsModal = true, Back = HideCoins,
                Content =
                [
                    CoinsScreen.Create(showTopBar: false),
                    new Button(Translation.GetText("zavo-back"), icon: Icons.Left, clicked: HideCoins)
                    {
                        Name = "HideCreditsButton", Anchor = Anchor.TopLeft, Margin = (Look.PageMargin, 56), IsFirstFocus = true,
                    },
                ],
            }.As(out creditsOffer).Hidden(),
        ],
    };

    public static Widget Create() => new EndofSeasonRewardLadderScreen(out Widget page)
    {
        ScreenID = UIConstants.Screen.EndofSeasonRewardLadder, VisitEvent = "visitShopPacks", ShowTopBar = false,
        HasTooltip = false, BackBtnFunc = UIConstants.BackBtnType.NoFunction,
    }.On(page);
}
