namespace Zavo;

/// <summary>A layer of crosses.</summary>
public sealed class CrossRenderer : Widget
{
    private const float Arm = 8, Thickness = 4.5f;

    private readonly List<(Vector2 Point, Colour Colour)> crosses = new(50);

    public IReadOnlyList<(Vector2 Point, Colour Colour)> Drawn => crosses;

    public void RenderCross(Vector2 point, Colour? colour = null)
    {
        crosses.Add((point, colour ?? Colour.White));
        Repaint();
    }

    public void CleanupCrosses()
    {
        crosses.Clear();
        Repaint();
    }

    protected override float Overflow => Arm + Thickness;

    protected override void Paint(Painter painter)
    {
        foreach ((Vector2 point, Colour colour) in crosses)
        {
            Vector2 at = PitchDrawing.Painted(point, Size);
            painter.Line(at - new Vector2(Arm), at + new Vector2(Arm), colour, Thickness);
            painter.Line(at - new Vector2(Arm, -Arm), at + new Vector2(Arm, -Arm), colour, Thickness);
        }
    }
}
