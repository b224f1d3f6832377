namespace Zavo;

/// <summary>A layer of arrows.</summary>
public sealed class ArrowRenderer : Widget
{
    private const float HeadLength = 15, HeadWidth = 6.5f, Thickness = 3, Foot = 4;

    private readonly List<(Vector2 Start, Vector2 End, Colour Colour)> arrows = new(50);

    public IReadOnlyList<(Vector2 Start, Vector2 End, Colour Colour)> Drawn => arrows;

    public void RenderArrow(Vector2 start, Vector2 end, Colour? colour = null)
    {
        arrows.Add((start, end, colour ?? Colour.White));
        Repaint();
    }

    public void CleanupArrows()
    {
        arrows.Clear();
        Repaint();
    }

    protected override void Paint(Painter painter)
    {
        foreach ((Vector2 start, Vector2 end, Colour colour) in arrows)
        {
            Vector2 from = PitchDrawing.Painted(start, Size), to = PitchDrawing.Painted(end, Size);
            painter.Oval(new Rect(from, Vector2.Zero).Grow(Foot), colour);
            if (from == to)
                continue;
            Vector2 along = Vector2.Normalize(to - from), across = new Vector2(-along.Y, along.X) * HeadWidth;
            Vector2 neck = to - along * HeadLength;
            painter.Line(from, neck, colour, Thickness);
            painter.Draw(Shape.Lines([to, neck + across, neck - across], closed: true), colour);
        }
    }
}
