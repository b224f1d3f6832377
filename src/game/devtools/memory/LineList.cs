/*
 * Show stores the lines and sets the full height for scrolling; Paint draws only the rows within
 * the parent ScrollView.
 */
namespace Zavo;

/// <summary>Thousands of lines in a scroll view, of which only those in sight are set.</summary>
internal sealed class LineList : Widget
{
    private const float LineHeight = 26;

    private List<string> lines = [];

    public IReadOnlyList<string> Lines => lines;

    public void Show(List<string> shown)
    {
        lines = shown;
        Height = shown.Count * LineHeight;
        Repaint();
    }

    protected override void Paint(Painter painter)
    {
        if (Parent is not ScrollView view)
            return;
        int first = Math.Max(0, (int)(view.ScrollPosition / LineHeight));
        // The 2 covers rows cut at either edge: scrolled to 150 in a view of 700, rows 5 to 32 are
        // drawn.
        int end = Math.Min(lines.Count, first + (int)(view.Size.Y / LineHeight) + 2);
        for (int i = first; i < end; i++)
            painter.Text(new TextLayout(lines[i], DebugWords.Small), new Vector2(0, i * LineHeight), Look.Ink);
    }
}
