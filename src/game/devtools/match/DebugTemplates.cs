/*
 * Makes the widgets and scene objects of the debug panels in code and registers them by name.
 * Register hands Resources one maker for each name, and code such as MatchDebugSettings later asks
 * for "DebugOptions" by that name, so Register has to run before the first such request. Readout
 * is not registered: DeveloperTools adds it to the canvas itself. The Name strings inside the
 * trees are part of the contract with code that looks the children up.
 */
namespace Zavo;

/// <summary>The rows and marks of the developers' panels over a match.</summary>
public static class DebugTemplates
{
    private static readonly TextStyle label = Look.Small with { Size = 20 }, value = Look.SmallStrong with { Size = 20 };

    /// <summary>
    /// The oval begins at 2 and ends at 2 + 60 = 62 of 64, so its rim stays inside the picture.
    /// </summary>
    private static readonly Picture disc =
        new DrawnPicture(64, 64, static painter => painter.Oval(new Rect(2, 2, 60, 60), Colour.White));

    private static readonly Picture cross = new DrawnPicture(64, 64, static painter =>
    {
        // The ends lie 8 from the border, more than half the stroke of 10, so the picture's edge
        // does not cut them.
        painter.Line(new Vector2(8, 8), new Vector2(56, 56), Colour.White, 10);
        painter.Line(new Vector2(56, 8), new Vector2(8, 56), Colour.White, 10);
    });

    /// <summary>
    /// Only makers are handed over, so nothing is built until a name is asked for.
    /// </summary>
    public static void Register()
    {
        Add("DebugOptions", Options);
        Add("DebugBoolRow", static () => Row(new Toggle { Name = "Toggle", MinHeight = 44 }));
        // The fixed width of the value box keeps the slider from shifting when the number grows
        // longer.
        Add("DebugSliderRow", static () => Row(
            new Widget { Name = "ValueBox", Width = 64, Content = [new Text("", value) { Name = "Value", Align = 1 }] },
            new Slider { Name = "Slider", Width = 170, MinHeight = 44 }));
        Add("DebugDropdownRow", static () => Row(
            new DropDown { Name = "Dropdown", Width = 240, MinHeight = 56, Padding = (16, 4, 56, 4) }));
        Add("DebugDividerRow", static () => new Widget
        {
            MinHeight = 52, Content = [new Text("", Look.SmallStrong) { Name = "Title" }],
        });
        Add("DebugButtonRow", static () => new Widget
        {
            Content =
            [
                new Button { Name = "Button", MinHeight = 56, Content = [new Text("", value) { Name = "ButtonText" }] },
            ],
        });
        Add("DebugPrintVariable", static () => new Widget { MinHeight = 28, Content = [new Text("", value) { Name = "Title" }] });
        Add("DebugPrintMultiLineVariable", static () => new Text("", label) { MaxLines = 40 });
        Add("PitchPoint", static () => Mark(disc));
        Add("PitchPoint_X", static () => Mark(cross));
        // Both Transparent names use the same marks as the plain ones, so a change to Mark shows
        // in all four.
        Add("PitchPointTransparent", static () => Mark(disc));
        Add("PitchPointTransparent_X", static () => Mark(cross));
    }

    /// <summary>The scene's controller fills it in a running match, and shows and hides it at the semicolon.</summary>
    public static Widget Readout() => new()
    {
        Name = "DebugCanvas", IgnoresPointer = true,
        Content =
        [
            new Panel(Look.Surface.WithAlpha(0.4f))
            {
                Name = "Readouts", Margin = (130, 130, 16, 16), Padding = 16,
                Content = [ReadoutText("DebugReadout", 0, 0.5f), ReadoutText("DebugReadoutStates", 0.5f, 1)],
            }.Hidden(),
        ],
    };

    /// <summary>
    /// Left and right are shares of the panel's width: the two readouts take 0 to 0.5 and 0.5 to 1,
    /// so they stand side by side.
    /// </summary>
    private static Text ReadoutText(string name, float left, float right) =>
        new("", label) { Name = name, Anchor = new Anchor(left, 0, right, 1), MaxLines = 40, AlignDown = 0 };

    private static void Add(string name, Func<SceneObject> make) => Resources.Register(name, make);

    /// <summary>
    /// The name grows into the width the controls leave. In the slider row 64 + 170 and two gaps of
    /// 12 take 258, and VarName gets the rest.
    /// </summary>
    private static Row Row(params Widget[] controls) => new()
    {
        Gap = 12, MinHeight = 48, Content = [new Text("", label) { Name = "VarName", Grow = 1 }, .. controls],
    };

    /// <summary>Left what can be changed, beside it what can be watched.</summary>
    private static Widget Options() => new Row
    {
        Name = "DebugOptions", Anchor = Anchor.LeftEdge, Margin = (130, 130, 0, 16), Gap = 8,
        Content = [List("Scroll View", 520), List("VariableWatch", 420)],
    };

    private static Panel List(string name, float width) => new(Look.Surface.WithAlpha(0.92f))
    {
        Name = name, Width = width, Padding = 16, Corner = Look.SmallCorner,
        Content = [new ScrollView { Name = "Viewport", Scrolled = new Column { Name = "Content", Gap = 4 } }],
    };

    /// <summary>
    /// Each call gives a new object, while the picture is one static object shared by the marks
    /// that show it.
    /// </summary>
    private static SceneObject Mark(Picture picture)
    {
        var mark = new SceneObject();
        mark.Add(new PlateModel(new Vector2(0.35f), picture));
        return mark;
    }
}
