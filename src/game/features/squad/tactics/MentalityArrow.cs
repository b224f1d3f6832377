/*
 * Turns a mentality into arrows along the pitch, worked out once in the constructor through the
 * pitch's own view and afterwards just painted.
 */
namespace Zavo;

/// <summary>Arrows mown into the grass: the more of them, the further the side leans back or forward.</summary>
internal sealed class MentalityArrow : Widget
{
    private readonly Shape[] arrows;
    private readonly Colour colour;

    public MentalityArrow(TacticsPitch pitch, int mentality)
    {
        int lean = mentality - Tactics.MentalityNormal, way = Math.Sign(lean);
        Name = $"Mentality{mentality}";
        colour = lean == 0 ? Look.Ink.WithAlpha(0.09f) : (lean > 0 ? Look.Accent : Look.Information).WithAlpha(0.2f);
        // A lean of 2 gives four arrows at 10, 18, 26 and 34 past halfway, a lean of -1 two at -10
        // and -18. At 0 the way is 0 too and would flatten the shape, so that pair is given -1 and
        // 1.
        arrows = lean == 0
            ? [Arrow(pitch, -10, -1), Arrow(pitch, 10, 1)]
            : [.. Enumerable.Range(1, 2 * Math.Abs(lean)).Select(i => Arrow(pitch, way * (2 + 8 * i), way))];
    }

    protected override void Paint(Painter painter)
    {
        foreach (Shape arrow in arrows)
            painter.Draw(arrow, colour);
    }

    private static Shape Arrow(TacticsPitch pitch, float fromHalfway, int way)
    {
        const float Halfway = 52.5f, Middle = 34, Reach = 17, Depth = 7, Thickness = 4;
        // Six corners make a chevron whose tip is 11 ahead of its start; way mirrors it.
        return Shape.Lines(
        [
            At(0, -Reach), At(Thickness, -Reach), At(Depth + Thickness, 0), At(Thickness, Reach), At(0, Reach), At(Depth, 0)
        ], closed: true);

        Vector2 At(float x, float z) => pitch.See(Halfway + fromHalfway + x * way, Middle + z);
    }
}
