namespace Zavo;

public sealed partial class PostMatchScreen
{
    public const int AboveTheMatch = 10;

    private readonly MatchStatsUI matchStats = new();
    private readonly FinalScore result = new();
    private readonly MatchRewards rewards = new();
    private readonly ResultDelivery delivery = new ResultDelivery(Leave).Hidden();
    private readonly Widget page, cover, figures, bestPlayer;
    private readonly MatchBackdrop backgroundStadium;
    private readonly Button continueButton, doubleRewardButton;
    private readonly PlayerCardFace bestFace = PlayerCardFace.Create(CardConstants.CardSize.Large);
    private readonly PlayerCardBase bestCard;

    private PostMatchScreen()
    {
        bestCard = bestFace.Get<PlayerCardBase>()!;
        bestPlayer = new Column
        {
            Name = "BestPlayer", Gap = 12, ContentAnchor = Anchor.TopCentre,
            // He opens nothing, and would hold the focus while the server is slow to let the user go on.
            IgnoresPointer = true,
            Content = [new Text(Translation.GetText("match-best-player"), Look.BodyStrong), bestFace],
        }.Hidden();
        Widget sheet = matchStats.Build();
        sheet.Width = 860;
        figures = new Row
        {
            Name = "Figures", Gap = 56, ContentAnchor = Anchor.MiddleLeft, Anchor = Anchor.Centre, Margin = (0, 320, 0, 0),
            Content = [bestPlayer, new Column { Gap = 0, Content = [sheet, delivery] }],
        };
        var buttons = new Row
        {
            Name = "Buttons", Anchor = Anchor.BottomCentre, Margin = 56,
            Content =
            [
                doubleRewardButton = new Button(Translation.GetText("qev-double-cash-title"), icon: Icons.Play)
                {
                    Name = "DoubleReward",
                }.Hidden(),
                continueButton = new Button(Translation.GetText("zavo-continue"), ButtonKind.Main, clicked: Continue)
                {
                    Name = "Primary", MinWidth = 360, IsFirstFocus = true,
                }.Hidden(),
            ],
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
            new ObjectClipPlayer(new ObjectClip("PostMatchScreenPart2", 0.9f).Change(0, 1, screen.rewards.DealTiles, Ease.Line)));
        return screen.page;
    }
}
