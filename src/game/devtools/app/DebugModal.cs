namespace Zavo;

/// <summary>A list of developers' options. Those for the swiping tutorial wait for one; they do nothing.</summary>
public sealed class DebugModal : BaseModalUI
{
    private readonly Button resetSwipeTutorialBtn, skipSwipeTutorialBtn, closeButton;

    private DebugModal(out Widget page)
    {
        HasTitle = HasCloseBtn = false;
        page = new Widget
        {
            Content =
            [
                new Card
                {
                    Name = "Modal_Template", Width = 900, Height = 640, Anchor = Anchor.Centre, Padding = 40, Gap = 24,
                },
                new Row
                {
                    Name = "Title", Width = 820, Anchor = Anchor.Centre, Offset = new(0, -244), ContentAnchor = Anchor.MiddleLeft,
                    Content =
                    [
                        new Text("Debug", Look.Section) { Name = "Text", Grow = 1 },
                        new QuonButton(icon: Icons.Close) { Name = "CloseBtn" }.Square().As(out closeButton),
                    ],
                },
                new Widget
                {
                    Name = "BottomPanel", Width = 820, Height = 460, Anchor = Anchor.Centre, Offset = new(0, 46),
                    Content =
                    [
                        new Widget
                        {
                            Name = "DebugContents",
                            Content =
                            [
                                new ScrollView
                                {
                                    Name = "ScrollView",
                                    Scrolled = new Widget
                                    {
                                        Name = "Viewport",
                                        Content =
                                        [
                                            new Column
                                            {
                                                Name = "OptionsPanel", Gap = 0,
                                                Content =
                                                [
                                                    Option("ResetSwipeTutorial", out resetSwipeTutorialBtn),
                                                    Option("SkipSwipeTutorial", out skipSwipeTutorialBtn),
                                                ],
                                            },
                                        ],
                                    },
                                },
                            ],
                        },
                    ],
                },
            ],
        };
    }

    public static Widget Create() => new DebugModal(out Widget page) { ModalID = UIConstants.Modal.Debug }.On(page);

    public static void ResetSwipeTutorial() { }

    public static void SkipSwipeTutorial() { }

    protected override void OnCreated()
    {
        resetSwipeTutorialBtn.Clicked = ResetSwipeTutorial;
        skipSwipeTutorialBtn.Clicked = SkipSwipeTutorial;
        closeButton.Clicked = CloseModalSafely;
        base.OnCreated();
    }

    private static Row Option(string name, out Button button) => new()
    {
        Name = name, Gap = 16, MinHeight = 96, ContentAnchor = Anchor.MiddleLeft,
        Content =
        [
            new Text(Helpers.FormatName(name), Look.Body) { Name = "Text", Grow = 1 },
            new Button("Select") { Name = "Button", MinWidth = 192 }.As(out button),
        ],
    };
}
