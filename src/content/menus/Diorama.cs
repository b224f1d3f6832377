using System.Numerics;
using Platform;

namespace Content;

/// <summary>
/// Paints a model seen at an angle from above. Places are metres: x runs to the lower right, y to the lower left, z up.
/// What lies flat is painted at once; what stands is collected and painted from the back to the front.
/// </summary>
internal sealed class Diorama(Painter painter, Vector2 origin, float scale)
{
    private const float TurnRadians = 0.58f, Flattening = 0.58f, Upright = 0.92f;

    private static readonly Vector2 toTheRight = new(MathF.Cos(TurnRadians), -MathF.Sin(TurnRadians));
    private static readonly Vector2 toTheViewer = new(MathF.Sin(TurnRadians), MathF.Cos(TurnRadians));
    private static readonly Colour night = Colour.Hex("#08101F");

    private readonly List<(float Nearness, Action Paint)> standing = [];

    public static bool FacesViewer(Vector2 outward) => Vector2.Dot(outward, toTheViewer) > 0;

    /// <summary>Light comes from the left, so that walls of one colour can be told apart.</summary>
    public static Colour Lit(Colour colour, Vector2 outward) => Darker(colour, 0.3f + 0.25f * Vector2.Dot(outward, toTheRight));

    public static Colour Darker(Colour colour, float share) => Colour.Lerp(colour, night, share);

    public void Stand(Vector2 at, Action paint) => standing.Add((Vector2.Dot(at, toTheViewer), paint));

    public void PaintWhatStands()
    {
        foreach ((_, Action paint) in standing.OrderBy(static thing => thing.Nearness))
            paint();
    }

    /// <summary>Its edge is drawn over as well, or the ground would shimmer through between neighbours.</summary>
    public void Face(Colour colour, params Vector3[] corners)
    {
        Shape shape = Outline(corners);
        painter.Draw(shape, colour);
        if (colour.A == 1)
            painter.Stroke(shape, colour, 0.25f * scale);
    }

    public void Patch(Rect area, Fill fill, float height = 0) => painter.Draw(Outline(Corners(area, height)), fill);

    public void Mark(Colour colour, float width, params Vector3[] corners) =>
        painter.Stroke(Outline(corners), colour, width * scale);

    public void Line(Vector3 from, Vector3 to, Colour colour, float width) =>
        painter.Line(OnPaper(from), OnPaper(to), colour, width * scale);

    public void Ball(Vector3 at, float radius, Fill fill) =>
        painter.Oval(new Rect(OnPaper(at), Vector2.Zero).Grow(radius * scale), fill);

    public void Glow(Vector3 at, float radius, Colour colour) =>
        Ball(at, radius, Fill.Glow(colour, colour.WithAlpha(0), new Vector2(0.5f), new Vector2(0.5f)));

    /// <summary>A round patch of light or shade on the ground.</summary>
    public void Pool(Vector2 at, float radius, Colour colour)
    {
        var half = new Vector2(radius, radius * Flattening) * scale;
        painter.Oval(
            new Rect(OnPaper(new(at, 0)) - half, 2 * half),
            Fill.Glow(colour, colour.WithAlpha(0), new Vector2(0.5f), new Vector2(0.5f)));
    }

    public static Vector3[] Corners(Rect area, float height = 0) =>
    [
        new(area.X, area.Y, height), new(area.Right, area.Y, height),
        new(area.Right, area.Bottom, height), new(area.X, area.Bottom, height),
    ];

    private Shape Outline(Vector3[] corners) => Shape.Lines(Array.ConvertAll(corners, OnPaper), closed: true);

    private Vector2 OnPaper(Vector3 place)
    {
        var onGround = new Vector2(place.X, place.Y);
        return origin + scale * new Vector2(
            Vector2.Dot(onGround, toTheRight), Vector2.Dot(onGround, toTheViewer) * Flattening - place.Z * Upright);
    }
}
