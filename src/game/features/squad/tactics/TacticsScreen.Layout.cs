/*
 * Builds the tactics page: a side column with strength, formation, pick, squad and roles, and next
 * to it the pitch above the bench and the buttons that lead on. Create makes the screen and calls
 * Layout, whose As(out ...) calls and assignments fill the null! fields, so those can be used only
 * after it. Widths are constants that must add up, while the height follows the window; FitWindow
 * carries a change of it into the page. Texts are left blank here.
 */
namespace Zavo;

public sealed partial class TacticsScreen
{
    private const float PageWidth = 1920 - 2 * Look.PageMargin, UnderPage = 24;
    /// <summary>
    /// The bench and the ways on share the pitch's width below it, so the ways on get 1576 - 1032 -
    /// 16 = 528, less both page margins.
    /// </summary>
    private const float Gap = 16, SideWidth = 328, PitchWidth = PageWidth - SideWidth - Gap;
    /// <summary>
    /// Cards on the bench stand 20 apart. Five seats fit beside the words, which end at 200, while
    /// a seat is at most (1032 - 8 - 200) / 5 = 164.8 wide.
    /// </summary>
    private const float BenchWidth = 1032, BenchHeight = LineUpCard.CardHeight + 32, SeatWidth = LineUpCard.CardWidth + 20;

    private readonly TacticsPitch pitch = new(PitchWidth, PitchHeight);
    private readonly TeamAverageRatingUI teamRating = new() { Name = "TeamRating" };
    private readonly RoleList roles = new() { Grow = 1 };
    private Widget content = null!, formationContainer = null!, subsContainer = null!, arrowParent = null!;
    private Button autoPickBtn = null!, squadBtn = null!, matchControlsBtn = null!, trainingBtn = null!;
    private Text formationName = null!, playStyle = null!, ratingText = null!, subsText = null!, hint = null!;

    /// <summary>A window that is less wide than usual leaves more height.</summary>
    private static float PageHeight => MathF.Min(InterfaceHost.CanvasSize.Y, 1_440) - Zavo.TopBar.Height - UnderPage;

    /// <summary>
    /// What the bench and one gap leave of the page. A canvas 1,600 high counts as 1,440, so beyond
    /// that the pitch stops growing.
    /// </summary>
    private static float PitchHeight => PageHeight - BenchHeight - Gap;

    public static Widget Create()
    {
        var screen = new TacticsScreen
        {
            ScreenID = UIConstants.Screen.Tactics, TitleKey = "zavo-tactics", VisitEvent = "visitTacticsOverview",
            HasTooltip = false,
        };
        // Layout runs while this tree is built, so the fields are filled before the screen is
        // attached.
        return screen.On(new Widget
        {
            Content =
            [
                new Widget
                {
                    Name = "ScreenContainer", Padding = (0, Zavo.TopBar.Height, 0, UnderPage), Content = [screen.Layout()],
                },
            ],
        });
    }

    /// <summary>
    /// From the bench's middle. Seat 4 has its centre half a seat plus 8 from the right edge, and
    /// each lower seat lies one SeatWidth further left.
    /// </summary>
    private static Vector2 BenchPlace(int seat) => new(BenchWidth / 2 - 8 - (4.5f - seat) * SeatWidth, 0);

    /// <summary>
    /// The four parts are pinned to edges and do not push each other aside, so a change to one size
    /// needs a look at the rest.
    /// </summary>
    private Widget Layout() => new Widget
    {
        Name = "ScreenContent", Width = PageWidth, Height = PageHeight, Anchor = Anchor.Centre,
        Content =
        [
            new Column
            {
                Name = "LeftOptionsPanel", Width = SideWidth, Gap = Gap, Anchor = Anchor.LeftEdge,
                Content =
                [
                    Strength(),
                    FormationButton(),
                    new QuonButton(" ", icon: Icons.Star, clicked: AutoPick.AutoPickTeam) { Name = "AutoPickButton" }
                        .As(out autoPickBtn),
                    new QuonButton(" ", icon: Icons.People, clicked: OpenSquad) { Name = "ViewSquadButton" }.As(out squadBtn),
                    roles,
                ],
            },
            Bench(),
            Pitch(),
            WaysOn(),
        ],
    }.As(out content);

    /// <summary>
    /// Its text has the same name as the bench's heading, so tell them apart by the fields
    /// ratingText and subsText.
    /// </summary>
    private Card Strength() => new()
    {
        Name = "Image", Floats = false, Padding = (20, 16),
        Content =
        [
            new Row
            {
                Gap = 20, ContentAnchor = Anchor.MiddleAcross,
                Content =
                    [teamRating, new Text("", Look.BodyStrong) { Name = "SubsText", Grow = 1, MaxLines = 2 }.As(out ratingText)],
            },
        ],
    };

    private Button FormationButton() => new QuonButton(clicked: OpenFormations)
    {
        Name = "FormationButton", Height = 128, Padding = (28, 16),
        Content =
        [
            new Text("", Look.Figure) { Name = "Text", Anchor = Anchor.TopLeft }.As(out formationName),
            new Text("", Look.Small with { Size = 24 }) { Name = "PlayStyle", Anchor = Anchor.BottomLeft }.As(out playStyle),
            new Icon(Icons.Right, Look.Accent) { Anchor = Anchor.MiddleRight, Margin = (0, 0, -8, 0) },
        ],
    };

    private Widget Pitch()
    {
        pitch.Anchor = Anchor.TopRight;
        // A container of their own lets FitWindow replace the arrows without touching
        // formationContainer.
        pitch.AddChild(arrowParent = new Widget { Name = "Arrows", Content = Arrows() });
        pitch.AddChild(formationContainer = new Widget { Name = "Formation" });
        return pitch;
    }

    /// <summary>
    /// Counts up from MentalityVeryDef, so the five mentalities have to be consecutive numbers.
    /// </summary>
    private Widget[] Arrows() =>
        [.. Enumerable.Range(Tactics.MentalityVeryDef, 5).Select(value => new MentalityArrow(pitch, value).Hidden())];

    private void FitWindow()
    {
        if (content.Height == PageHeight)
            return;
        (content.Height, pitch.Height) = (PageHeight, PitchHeight);
        // After the heights, since the arrows are built from the pitch.
        arrowParent.Replace(Arrows());
        // The cards' places depend on the pitch's height, so they have to be dealt again.
        isDealDue = true;
    }

    private Widget Bench() => subsContainer = new Panel
    {
        Name = "Subs", Width = BenchWidth, Height = BenchHeight, Anchor = Anchor.BottomLeft, Margin = (SideWidth + Gap, 0, 0, 0),
        Edge = Look.Line.WithAlpha(0.6f),
        Content =
        [
            new Column
            {
                Name = "Words", Width = 176, Gap = 4, Gather = 0.5f, Anchor = Anchor.LeftEdge, Margin = (24, 0, 0, 0),
                Content =
                [
                    new Text("", Look.BodyStrong with { Capitals = true }) { Name = "SubsText" }.As(out subsText),
                    new Text("", Look.Small with { Size = 20 }) { Name = "Hint", MaxLines = 4 }.As(out hint),
                ],
            },
        ],
    };

    private Column WaysOn()
    {
        var play = new QuonButton(kind: ButtonKind.Main)
        {
            Name = "PlayMatchBtn", Grow = 1, Style = Look.Section with { Size = 44, Weight = FontWeight.Bold },
            IsFirstFocus = true,
        };
        play.Add(new PlayButtonScript { isTactics = true });
        return new Column
        {
            Name = "WaysOn", Width = PitchWidth - BenchWidth - Gap, Height = BenchHeight, Gap = Gap, Anchor = Anchor.BottomRight,
            Content =
            [
                new Row
                {
                    Gap = Gap,
                    Content =
                    [
                        Small("TrainingBtn", OpenTraining).As(out trainingBtn),
                        Small("MatchControlsBtn", OpenControls).As(out matchControlsBtn),
                    ],
                },
                play,
            ],
        };
    }

    /// <summary>
    /// Equal Grow lets the two buttons of the row share its width.
    /// </summary>
    private static Button Small(string name, Action clicked) =>
        new QuonButton(" ", clicked: clicked) { Name = name, Grow = 1, Padding = (12, 12), Style = Look.SmallStrong };
}
