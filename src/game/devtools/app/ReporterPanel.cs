/*
 * Draws the log that a Reporter holds as a scrolling list along the bottom edge. Refresh runs
 * every frame but rebuilds the list only when the reporter's Written count differs from the one
 * last drawn. The panel keeps no copy of the log: it reads the reporter's queue, and the Clear
 * button empties that same queue.
 */
namespace Zavo;

/// <summary>The log viewer: the newest line last, warnings in yellow, errors in red.</summary>
public sealed class ReporterPanel : Panel
{
    private const int AboveAll = 2100, LongestLine = 400;

    private static readonly TextStyle plain = Look.Small with { Size = 20 };

    private readonly Reporter reporter;
    private readonly Column lines = new() { Name = "Lines", Gap = 2 };
    private readonly ScrollView view;
    private int shown = -1;

    public ReporterPanel(Reporter reporter)
    {
        this.reporter = reporter;
        (Name, Order) = ("ReporterPanel", AboveAll);
        (Anchor, Height, Margin, Padding) = (Anchor.BottomEdge, 480, (64, 0, 64, 32), 16);
        (Floats, Fill) = (true, Look.Surface.WithAlpha(0.94f));
        Content =
        [
            new Column
            {
                Gap = 8,
                Content =
                [
                    new Row
                    {
                        Gap = 12, ContentAnchor = Anchor.MiddleLeft,
                        Content =
                        [
                            new Text("Log", Look.BodyStrong) { Grow = 1 },
                            Small("Clear", reporter.Lines.Clear), Small("Hide", () => SetActive(false)),
                        ],
                    },
                    view = new ScrollView { Grow = 1, Scrolled = lines },
                ],
            },
        ];
        Add(new EveryFrame(Refresh));
    }

    private Button Small(string text, Action pressed) => new(text, clicked: () =>
    {
        pressed();
        // Clearing leaves Written as it was, so it takes this reset to make the next Refresh
        // redraw the emptied list.
        shown = -1;
    })
    {
        Name = text + "Log", MinHeight = 48, Padding = (20, 4), Style = Look.SmallStrong,
    };

    private void Refresh()
    {
        if (shown == reporter.Written)
            return;
        // Read before the old lines go, so that a reader who has scrolled up is not pulled down;
        // exactly 0 counts as the end too.
        bool isAtEnd = view.NormalisedPosition is 0 or > 0.99f;
        // Taken before the lines are read: one that arrives meanwhile raises Written again and is
        // drawn in the next frame.
        shown = reporter.Written;
        foreach (SceneObject line in lines.Children.ToArray())
            line.Destroy();
        foreach ((DateTime at, string text, LogLevel level) in reporter.Lines)
        {
            Colour colour = level switch
            {
                LogLevel.Info => plain.Colour,
                LogLevel.Warning => Look.Premium,
                _ => Look.Bad,
            };
            string line = text.Length > LongestLine ? text[..LongestLine] + "…" : text;
            lines.AddChild(new Text($"{at:HH:mm:ss}  {line}", plain with { Colour = colour }) { MaxLines = 3 });
        }
        // The new lines need their sizes before position 1 can mean the end of the new list.
        InterfaceHost.Layout();
        if (isAtEnd)
            view.NormalisedPosition = 1;
    }
}
