namespace Zavo;

public sealed partial class TacticsMatchScreen
{
    private const float PitchWidth = 1376, PitchHeight = 760, SideWidth = 392, ContentHeight = 968;

    private readonly Widget screen, formationContainer, subsContainer, arrows, rolesLight;
    private readonly Widget modalPanel, formationSelectPanel, instructionSelectPanel, statsPanel;
    private readonly TacticsPitch pitch = new(PitchWidth, PitchHeight) { Anchor = Anchor.TopRight };
    private readonly TacticsControlsParent controls = new();
    private readonly Text formationName, instructionMentalityText;
    private readonly Button[] formationEntries, mentalityEntries;

    private TacticsMatchScreen()
    {
        formationEntries = [.. Enumerable.Range(0, FormationData.zavo_formations.Length).Select(FormationEntry)];
        mentalityEntries =
        [
            .. instructionMentalityStrings.Select((words, index) =>
                new Button(words, clicked: () => Show(formationID, (byte)(index + 1))) { Name = $"Mentality {index + 1}" }),
        ];
        arrows = pitch.AddChild(new Widget
        {
            Name = "Arrows",
            Content = [.. Constants.instructionMentalityStrings.Keys.Select(value => new MentalityArrow(pitch, value))],
        });
        formationContainer = pitch.AddChild(new Widget { Name = "Formation" });
        formationSelectPanel = new Grid { Name = "Container", Columns = 2, Gap = 12, Content = formationEntries };
        instructionSelectPanel = new Column { Name = "Instructions", Gap = 12, Content = mentalityEntries };
        screen = new Panel(Platform.Fill.Down(Look.GroundTop, Look.GroundBottom))
        {
            Name = "ScreenContainer", Corner = 0, IsModal = true,
            Content =
            [
                new Widget
                {
                    Name = "ScreenContent", Anchor = Anchor.Centre, Width = SideWidth + Look.Gap + PitchWidth,
                    Height = ContentHeight,
                    Content =
                    [
                        new Text(Translation.GetText("tactics"), Look.PageTitle) { Name = "Title", Anchor = Anchor.TopLeft },
                        Options(out formationName, out instructionMentalityText, out rolesLight),
                        pitch,
                        subsContainer = new Panel
                        {
                            Name = "Subs", Anchor = Anchor.BottomRight, Width = PitchWidth,
                            Height = ContentHeight - PitchHeight - 16,
                        },
                        ChoicePanel().As(out modalPanel),
                    ],
                },
                StatsPanel().As(out statsPanel),
            ],
        };
    }

    public static Widget Create()
    {
        var tactics = new TacticsMatchScreen();
        Widget page = new Widget { Name = "TacticsScreen", Content = [tactics.screen] }.Hidden();
        return tactics.On(page);
    }

    /// <summary>Below the options, where no card is.</summary>
    public static void Say(string words) =>
        SeController.instance.tacticsScreen?.Find("ScreenContainer/ScreenContent")?.AddChild(new Platform.Toast(words)
        {
            Anchor = Anchor.LeftEdge, Width = SideWidth, Margin = (0, 648, 0, 0),
        });

    private static Vector2 BenchPlace(int index, int count) => new((index - (count - 1) / 2f) * (LineUpCard.CardWidth + 40), 0);

    private Column Options(out Text formationName, out Text instructionMentalityText, out Widget rolesLight)
    {
        var formationButton = new Button(" ", clicked: ShowFormationPanel, icon: Icons.Shirt) { Name = "FormationButton" };
        formationName = formationButton.Label;
        var options = new Column
        {
            Name = "LeftOptionsPanel", Anchor = Anchor.LeftEdge, Width = SideWidth, Gap = 16, Margin = (0, 200, 0, 0),
            Content =
            [
                formationButton,
                new Row
                {
                    Name = "PlayStyleButtonButton", Gap = 8,
                    Content =
                    [
                        Arrow("x_Button_Left", Icons.Left, -1),
                        new Button(clicked: ShowInstructionsPanel)
                        {
                            Name = "Style", Grow = 1, Padding = 8,
                            Content =
                                [instructionMentalityText = new Text("", Look.SmallStrong) { Name = "PageNumber", Align = 0.5f }],
                        },
                        Arrow("x_Button_Right", Icons.Right, 1),
                    ],
                },
                new Button(Translation.GetText("match-tactics-roles"), icon: Icons.Person, clicked: ToggleRolesMode)
                {
                    Name = "PlayerRolesBtn",
                    Content =
                    [
                        rolesLight = new Panel(Look.Accent)
                        {
                            Name = "ButtongreenImage", Anchor = Anchor.MiddleRight, Width = 16, Height = 16, Corner = 8,
                        },
                    ],
                },
                new Button(Translation.GetText("stats"), icon: Icons.Chart, clicked: OpenCloseStatsScreen) { Name = "StatsBtn" },
                new Button(Translation.GetText("undo-changes"), clicked: Undo) { Name = "UndoTactics", Style = Look.SmallStrong },
                new Spacer(),
                new Button(Translation.GetText("zavo-continue"), ButtonKind.Main, clicked: ContinueMatchButton)
                {
                    Name = "PlayMatchBtn", Height = 96, IsFirstFocus = true,
                },
            ],
        };
        options.Add(controls);
        return options;
    }

    /// <summary>Slides over the options with the formations or the mentalities.</summary>
    private Card ChoicePanel() => new()
    {
        Name = "ModalPanel", Anchor = Anchor.LeftEdge, Width = SideWidth, Margin = (0, 200, 0, 0), Back = CloseAllPanels,
        IsModal = true,
        Content =
        [
            new Column
            {
                Name = "FormationSlide", Gap = 12,
                Content =
                [
                    new Widget
                    {
                        Name = "ModalHeader",
                        Content =
                        [
                            new Button(kind: ButtonKind.Quiet, icon: Icons.Close, clicked: CloseAllPanels)
                            {
                                Name = "CloseBtn", Anchor = Anchor.TopRight,
                            }.Square(),
                        ],
                    },
                    formationSelectPanel,
                    instructionSelectPanel,
                ],
            },
        ],
    };

    private Panel StatsPanel() => new(Platform.Fill.Down(Look.GroundTop, Look.GroundBottom))
    {
        Name = "StatsPanel", Corner = 0, IsModal = true, Back = OpenCloseStatsScreen,
        Content =
        [
            new Button(kind: ButtonKind.Quiet, icon: Icons.Close, clicked: OpenCloseStatsScreen)
            {
                Name = "CloseStats", Anchor = Anchor.TopRight, Margin = Look.PageMargin,
            }.Square(),
        ],
    };

    private Button FormationEntry(int id) => new(clicked: () => ChangeFormation(id))
    {
        Name = $"Formation {id}", Padding = 8,
        Content = [new Text(FormationData.GetName(id), Look.BodyStrong) { Name = "Title", Align = 0.5f }],
    };

    private Button Arrow(string name, Shape icon, int step) =>
        new Button(icon: icon, clicked: () => StepMentality(step)) { Name = name }.Square();
}
