namespace Zavo;

/// <summary>The testers' menu as it stands over the match.</summary>
internal static class MatchSettingsLayout
{
    private static readonly TextStyle small = Look.SmallStrong with { Size = 20 };

    public static MatchSettingsDebugMenu Build(Widget canvas, Button opener)
    {
        Button background = new("", ButtonKind.Quiet) { Name = "PanelBackground", Anchor = Anchor.Fill };
        Button close = new("Close", ButtonKind.Main) { Name = "PanelCloseButton" };
        Widget template = Row();
        Slider view = new(0, 1, 0.5f), fov = new(20, 80, 50), offset = new(-20, 20, 0), doubleTap = new(0, 1, 0.2f);
        var panel = new Widget
        {
            Name = "SettingsPanel",
            Content =
            [
                background,
                new Panel(Look.Surface.WithAlpha(0.96f))
                {
                    Anchor = new Anchor(0.5f, 0, 0.5f, 1), Width = 760, Margin = (0, 40), Padding = 24,
                    Content =
                    [
                        new Column
                        {
                            Gap = 16,
                            Content =
                            [
                                new ScrollView
                                {
                                    Grow = 1,
                                    Scrolled = new Column
                                    {
                                        Name = "Rows", Gap = 8,
                                        Content =
                                        [
                                            Line(view, "Camera View"), Line(fov, "FOV"), Line(offset, "FOV offset"),
                                            Line(doubleTap, "Double Tap Time:"), template,
                                        ],
                                    },
                                },
                                close,
                            ],
                        },
                    ],
                },
            ],
        };
        canvas.AddChild(panel);
        Widget holder = canvas.AddChild(new Widget { Name = "MatchSettingsDebugMenu", Width = 0, Height = 0 });
        return holder.Add(new MatchSettingsDebugMenu
        {
            ShowSettingsButton = opener, PanelCloseButton = close, PanelBackground = background, SettingsPanel = panel,
            TemplateToggleRow = template, CameraViewSlider = view, FOVSlider = fov, FOVOffsetSlider = offset,
            DoubleTapSlider = doubleTap,
        });
    }

    public static Widget CopyRow(Widget template) => template.Parent!.AddChild(Row());

    private static Row Row() => new()
    {
        Name = "Row",
        Content =
        [
            new Text("", Look.Small) { Name = "Label", Grow = 1 },
            new Button("", ButtonKind.Quiet)
            {
                Name = "Button", Width = 220, Height = 56, Padding = 0,
                Content =
                [
                    Half("On", left: true), Half("Off", left: false), new Panel(Look.Raised) { Name = "Slider", Corner = 8 },
                ],
            },
        ],
    };

    /// <summary>The knob hides one of the two.</summary>
    private static Panel Half(string name, bool left) => new()
    {
        Name = name, Corner = 8, Anchor = left ? new Anchor(0, 0, 0.5f, 1) : new Anchor(0.5f, 0, 1, 1),
        Content = [new Text("", small) { Name = "Text", Anchor = Anchor.Centre }],
    };

    private static Row Line(Slider slider, string label)
    {
        slider.Grow = 1;
        return new Row { Content = [new Text(label, Look.Small) { Name = "Label", Width = 300 }, slider] };
    }
}
