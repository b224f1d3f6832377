using System.Numerics;

namespace Platform;

/// <summary>What every page stands on: the evening sky, floodlight from above, and a hint of the pitch's lines.</summary>
public class Ground : Widget
{
    private static readonly Fill sky = Fill.Down(Look.GroundTop, Look.GroundBottom);
    private static readonly Fill lightLeft = Fill.Glow(
        Colour.Hex("#2A3A2430"), Colour.Hex("#2A3A2400"), new Vector2(0.02f, 0), new Vector2(0.5f, 0.75f));
    private static readonly Fill lightRight = Fill.Glow(
        Colour.Hex("#27407C70"), Colour.Hex("#27407C00"), new Vector2(0.82f, 0), new Vector2(0.55f, 0.7f));

    /// <summary>All grounds look the same, so a new page need not wait for its own.</summary>
    private static object? kept;

    private readonly Action<Painter> draw;

    public Ground()
    {
        IgnoresLayout = true;
        draw = painter => Draw(painter, Size);
    }

    protected override bool CatchesByNature => true;

    /// <summary>Paints it beside the frames, so that the first page need not.</summary>
    public static async Task PaintAhead()
    {
        Vector2 size = InterfaceHost.CanvasSize;
        var picture = new DrawnPicture(size.X, size.Y, painter => Draw(painter, size));
        await picture.PaintAhead();
        kept ??= picture.Kept;
    }

    protected override void Paint(Painter painter) => painter.Kept(ref kept, new Rect(Vector2.Zero, Size), draw);

    private static void Draw(Painter painter, Vector2 size)
    {
        var area = new Rect(Vector2.Zero, size);
        painter.Box(area, sky);
        painter.Box(area, lightLeft);
        painter.Box(area, lightRight);
        Colour line = Look.Quiet.WithAlpha(0.07f);
        float halfway = size.Y * 0.835f, middle = size.X / 2;
        painter.Box(new Rect(0, halfway, size.X, 3), line);
        painter.Box(new Rect(middle - 1, halfway, 3, size.Y - halfway), line);
        painter.Arc(new Rect(middle - 360, halfway - 64, 720, 128), 0, 360, line, 3);
    }
}
