namespace Zavo;

public sealed partial class EditClubModal
{
    private readonly TextField nameField;
    private readonly ResultStrip form;
    private readonly Image crest;
    private readonly Text highestDivision, topScorerGoals;
    private readonly Widget noMatches, topScorer, cardContainer;

    private EditClubModal(out Widget page)
    {
        Club club = Account.Club;
        var history = new DivisionStats(Account.DivisionHistory);
        var look = new Column
        {
            Name = "Look", Width = 880,
            Content =
            [
                new Row
                {
                    Grow = 1,
                    Content =
                    [
                        Choice(editCosmetics.NewKit, editCosmetics.InitKitOnclick, "zavo-profile-choose-kit"),
                        new Column
                        {
                            Grow = 1,
                            Content =
                            [
                                Choice(editCosmetics.NewBadge, editCosmetics.InitBadgeOnclick, "zavo-profile-choose-badge",
                                    share: 1.7f),
                                Choice(editCosmetics.NewNamePlate, editCosmetics.InitNameplateOnclick,
                                    "zavo-profile-choose-nameplate"),
                            ],
                        },
                    ],
                },
                Titled("zavo-club-name", new TextField(club.Name, Translation.GetText("zavo-entertext"))
                {
                    Name = "InputField", MaxLength = Validator.maximumCharacterLength, Height = 80,
                    Submitted = _ => CheckOnConfirm(),
                }.As(out nameField)),
                new QuonButton(Translation.GetText("zavo-save-changes"), ButtonKind.Main, clicked: CheckOnConfirm)
                {
                    Name = "SaveButton", Height = 88,
                },
            ],
        };
        var record = new Column
        {
            Name = "Record", Grow = 1,
            Content =
            [
                Box(Titled("zavo-overall-record", SetClubRecordValues(club))),
                Box(Figures(
                    (history.GetUserNumberOfTitles(), "zavo-titles"), (history.GetNumberOfPromotions(), "zavo-promotions"),
                    (history.GetNumberOfRelegations(), "zavo-relegations"))),
                new Row
                {
                    Grow = 1,
                    Content =
                    [
                        Box(
                            Titled("zavo-highest-division", new Row
                            {
                                ContentAnchor = Anchor.MiddleLeft,
                                Content =
                                [
                                    new Image { Name = "Crest", WaitsForPicture = true, Width = 96, Height = 96 }.As(out crest),
                                    new Text("", Look.Figure) { Name = "Division" }.As(out highestDivision),
                                ],
                            }),
                            Titled("Squad-Form", new Widget
                            {
                                Content =
                                [
                                    new ResultStrip { Name = "MatchPanel", ShowsUnplayed = true }.As(out form),
                                    new Text(Translation.GetText("club-no-matches")) { Name = "NoMatches" }.As(out noMatches),
                                ],
                            }),
                            Titled(
                                "zavo-stadium-name",
                                new Text(Account.Stadium.Name) { Name = "StadiumName" })).As(out Card standing),
                        Box(Titled("zavo-top-goal-scorer", new Row
                        {
                            ContentAnchor = Anchor.MiddleLeft,
                            Content =
                            [
                                new Widget
                                {
                                    Name = "CardContainer", Width = 216, Height = 304, IgnoresPointer = true,
                                }.As(out cardContainer),
                                new Column
                                {
                                    Gap = 0,
                                    Content =
                                    [
                                        new Text("", Look.Figure) { Name = "Goals" }.As(out topScorerGoals),
                                        new Text(Translation.GetText("zavo-goals-scored"), Look.Small with { Size = 24 }),
                                    ],
                                },
                            ],
                        })).Named("TopScorer").As(out topScorer),
                    ],
                },
            ],
        };
        standing.Grow = 1;
        page = new Widget { Content = [ModalFrame.Page().As(out ModalFrame frame)] };
        frame.AddChild(new Row { Name = "Content", Grow = 1, Gap = 40, Content = [look, record] });
    }

    public static Widget Create() =>
        new EditClubModal(out Widget page) { ModalID = UIConstants.Modal.EditClub, CanClick = false }.On(page);

    private static LitButton Choice(UserCosmetic cosmetic, Action clicked, string key, float share = 1) =>
        new(Look.Information.WithAlpha(0.6f))
    {
        Name = $"Choose{cosmetic.cosmeticType}", Grow = share, Padding = Look.Padding, Clicked = clicked,
        Content =
        [
            new Column
            {
                Gap = 12,
                Content =
                [
                    new Widget { Grow = 1, Content = [cosmetic.View] },
                    new Row
                    {
                        Gap = 12, Gather = 0.5f, ContentAnchor = Anchor.MiddleLeft,
                        Content =
                        [
                            new Icon(Icons.Pencil, Look.Accent) { Width = 28, Height = 28 },
                            new Text(Translation.GetText(key), Look.BodyStrong),
                        ],
                    },
                ],
            },
        ],
    };

    private static Grid SetClubRecordValues(Club club) => Figures(
        (club.TotalWins, "club-won"), (club.TotalDraws, "club-drawn"), (club.TotalLosses, "club-lost"),
        (club.TotalGoals, "zavo-goals-scored"));

    private static Card Box(params Widget[] lines) => new()
    {
        Fill = Look.Hollow.WithAlpha(0.5f), Floats = false, Gap = Look.Gap, Content = lines,
    };

    private static Column Titled(string key, Widget content) => new()
    {
        Gap = 8,
        Content = [new Text(Translation.GetText(key), Look.SmallStrong with { Colour = Look.Quiet }), content],
    };

    private static Grid Figures(params (int Value, string Key)[] figures) => new()
    {
        Columns = 4,
        Content = [.. figures.Select(static figure => new Figure(figure.Value, Translation.GetText(figure.Key)))],
    };
}
