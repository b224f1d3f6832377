namespace Zavo;

/// <summary>A row that is in or out of a drawing: a dot, a name and a count.</summary>
public class FilterToggle : Toggle
{
    private const float Dot = 22, Inset = 16;

    public FilterToggle(string text, Colour colour) : base(text, true)
    {
        (MinHeight, Colour) = (52, colour);
        (Label.Style, Label.Margin, Label.Grow) = (Look.SmallStrong, 0, 1);
        AddChild(new Row { Gap = 8, Padding = (Dot + 2 * Inset, 0, Inset, 0), Content = [Label, Count] });
    }

    public Text Count { get; } = new("", Look.Small with { Figures = true }) { Name = "Count" };

    protected Colour Colour { get; }

    protected override float RingGap => 0;

    protected override void Paint(Painter painter)
    {
        painter.Box(new Rect(Vector2.Zero, Size), Colour.Lerp(Look.Surface, Look.Raised, Lit), Look.SmallCorner);
        var dot = new Rect(Inset, (Size.Y - Dot) / 2, Dot, Dot);
        painter.Arc(dot, 0, 360, Value ? Colour : Look.Line, 3);
        if (Value)
            painter.Oval(dot.Grow(-6), Colour);
    }
}
