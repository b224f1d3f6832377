namespace Zavo;

public sealed partial class PlayerExchangeScreen
{
    private readonly Text title, hint, averageRating, requirementsTitle, rewardTitle;
    private readonly Widget slotGrid, requirementsPanel, criteriaRows, playerCardReward, rewardCard;
    private readonly Panel criteriaMetHighlight;
    private readonly ShinyCardExchangeContainer shinyReward;
    private readonly Button backButton, autoPickButton, resetButton, submitButton, submitButtonInactive;

    private PlayerExchangeScreen(out Widget page) => page = new Column
    {
        Padding = (Look.PageMargin, 32, Look.PageMargin, 40),
        Content =
        [
            new Row
            {
                Name = "TitleBar", Gap = 32, ContentAnchor = Anchor.MiddleLeft,
                Content =
                [
                    new QuonButton(" ", icon: Icons.Back, clicked: BackBtn) { Name = "BackButton", IsAside = true }
                        .As(out backButton),
                    new Text("", Look.PageTitle) { Name = "HeaderTextBlue" }.As(out title),
                    new Text("", Look.Body with { Colour = Look.Quiet }) { Name = "Hint", Grow = 1, Align = 1 }.As(out hint),
                ],
            },
            new Row
            {
                Name = "InnerContainer", Grow = 1,
                Content =
                [
                    new Card
                    {
                        Name = "SelectCardsContainer", Width = 760, Padding = (32, 24), Floats = false,
                        Content =
                        [
                            new Text("", Look.Section) { Name = "HeaderTextBlue" }.As(out averageRating),
                            new ScrollView
                            {
                                Name = "ScrollView", Grow = 1, Margin = (-12, 0), Padding = 12,
                                Scrolled = new Grid { Name = "OptionsPanel", Columns = 3 }.As(out slotGrid),
                            },
                        ],
                    },
                    new Card
                    {
                        Name = "Reward", Grow = 1, Padding = 40, Gap = 8, Floats = false,
                        Fill = Fill.Glow(
                            Colour.Lerp(Look.Surface, Look.Information, 0.3f), Look.Surface,
                            new Vector2(0.5f, 0.6f), new Vector2(0.6f)),
                        Content =
                        [
                            new Row
                            {
                                Grow = 1, Gap = 40, ContentAnchor = Anchor.Centre,
                                Content =
                                [
                                    new Column
                                    {
                                        Name = "SpecificRequirementsContainer", Grow = 1, Gap = 16, Margin = -12, Padding = 12,
                                        Content =
                                        [
                                            new Text("", Look.BodyStrong with { Capitals = true }) { Name = "Title" }
                                                .As(out requirementsTitle),
                                            new Panel { Name = "CriteriaMetHighlight", Height = 4, Corner = 2 }
                                                .As(out criteriaMetHighlight),
                                            new Column { Name = "OptionsPanel", Gap = 16 }.As(out criteriaRows),
                                        ],
                                    }.As(out requirementsPanel),
                                    new Column
                                    {
                                        Name = "PlayerCardReward", Gap = 8, Width = 378,
                                        Content =
                                        [
                                            new Text("", Look.Small) { Align = 0.5f }.As(out rewardTitle),
                                            new Widget { Name = "PlayerCard", Height = 532, IgnoresPointer = true }
                                                .As(out rewardCard),
                                        ],
                                    }.As(out playerCardReward),
                                    new ShinyCardExchangeContainer { Name = "ShinyCardReward", Grow = 1 }.As(out shinyReward),
                                ],
                            },
                        ],
                    },
                ],
            },
            new Row
            {
                Name = "BottomButtons", Gap = 16,
                Content =
                [
                    new Spacer(),
                    new QuonButton(" ", clicked: OnReload) { Name = "x_Button_Cancel", Width = 280 }.As(out resetButton),
                    new QuonButton(" ", icon: Icons.Bolt, clicked: AutopickForGeneralExchange)
                    {
                        Name = "AutoPickButton", MinWidth = 280
                    }
                        .As(out autoPickButton),
                    new QuonButton(" ", ButtonKind.Main, clicked: OnSubmit) { Name = "SubmitButton", Width = 360 }
                        .As(out submitButton),
                    new Button(" ") { Name = "SubmitButtonInactive", Width = 360, Interactable = false }
                        .As(out submitButtonInactive),
                ],
            },
        ],
    };

    public static Widget Create() => new PlayerExchangeScreen(out Widget page)
    {
        ScreenID = UIConstants.Screen.PlayerExchange, VisitEvent = "visitExchange", ShowTopBar = false,
    }.On(page);

    private static Row CriterionRow(ExchangeRules.Criterion criterion) => new()
    {
        Name = criterion.Name, Gap = 16, ContentAnchor = Anchor.MiddleLeft,
        Content =
        [
            new Panel(criterion.IsMet ? Look.Good : Look.Hollow)
            {
                Name = "Checkbox", Width = 44, Height = 44, Corner = Look.SmallCorner, Edge = Look.Line,
                Content = [new Icon(Icons.Check, Look.OnAccent) { Name = "Tick" }.Hidden(!criterion.IsMet)],
            },
            new Text(criterion.Words) { Name = "Text", Grow = 1, MaxLines = 2 },
        ],
    };
}
