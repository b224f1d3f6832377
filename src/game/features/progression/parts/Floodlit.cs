/*
 * Paints an evening football ground behind the content of a card. Paint hands Draw to the painter
 * together with the kept field, and a new Light clears that field so that the scene is drawn again
 * in the new colour. Draw works from back to front: sky, stand, grass, lamps, glow and last the
 * frame. The crowd is one shape that all stages share.
 */
using System.Globalization;
using System.Text;

namespace Zavo;

/// <summary>A corner of the ground in the evening, on which a page puts the one thing that it is about.</summary>
internal sealed class Floodlit : Card
{
    private static readonly Shape crowd = DrawCrowd();
    private static readonly Colour grass = Colour.Hex("#1C5A38");

    /// <summary>
    /// Held in a field so that Paint passes the same delegate each time and does not make a new
    /// one.
    /// </summary>
    private readonly Action<Painter> draw;
    private object? kept;

    public Floodlit(Colour light)
    {
        (Name, Floats, Padding, ContentAnchor) = ("Stage", false, 32, Anchor.TopCentre);
        (Light, draw) = (light, Draw);
    }

    public Colour Light
    {
        get;
        set
        {
            // Cleared before the change is told, so that a repaint cannot find the picture in the
            // old colour.
            kept = null;
            Change(ref field, value);
        }
    }

    /// <summary>Where the grass begins, as a share of the height.</summary>
    public float Horizon { get; init; } = 0.45f;

    protected override void Paint(Painter painter) => painter.Kept(ref kept, new Rect(Vector2.Zero, Size), draw);

    private void Draw(Painter painter)
    {
        var area = new Rect(Vector2.Zero, Size);
        float horizon = Size.Y * Horizon;

        painter.Save();
        painter.Clip(area, Look.Corner);
        painter.Box(area with { Height = horizon }, Fill.Down(Look.GroundTop, Colour.Lerp(Look.Surface, Light, 0.18f)));
        PaintStand(painter, horizon);
        PaintGrass(painter, new Rect(0, horizon, Size.X, Size.Y - horizon));
        PaintLamp(painter, new Vector2(48, 36), horizon);
        PaintLamp(painter, new Vector2(Size.X - 48, 36), horizon);
        // Painted over the whole scene, with its middle at three quarters of the way down to the
        // horizon: 0.3375 of the height for a Horizon of 0.45.
        painter.Box(
            area, Fill.Glow(Light.WithAlpha(0.3f), Light.WithAlpha(0), new Vector2(0.5f, Horizon * 0.75f), new Vector2(0.45f)));
        painter.Restore();
        // Drawn after Restore has lifted the clip, so that the rounded clip does not cut into the
        // line.
        painter.Frame(area, Edge, Look.Hairline, Look.Corner);
    }

    private void PaintStand(Painter painter, float horizon)
    {
        painter.Save();
        // From here on y = 132 is the horizon. The back wall (-10 + 142) and the bright strip (118
        // + 14) both end exactly there, so these numbers must change together.
        painter.Translate(0, horizon - 132);
        painter.Box(new Rect(0, -10, Size.X, 142), Look.Hollow.WithAlpha(0.75f));
        painter.Box(new Rect(0, -10, Size.X, 3), Look.Line);
        painter.Draw(crowd, Colour.Lerp(Look.Quiet, Light, 0.4f).WithAlpha(0.22f));
        painter.Box(new Rect(0, 118, Size.X, 14), Light.WithAlpha(0.22f));
        painter.Restore();
    }

    /// <summary>It darkens towards the viewer, where the words stand.</summary>
    private static void PaintGrass(Painter painter, Rect pitch)
    {
        painter.Box(pitch, grass);
        // The stripes grow towards the viewer: 8 deep at 8, 13.6 at 27.2, about 23.1 at 59.8. The
        // step uses the old depth, so top must move before depth grows.
        for (float top = 8, depth = 8; top < pitch.Height; top += 2.4f * depth, depth *= 1.7f)
            painter.Box(new Rect(0, pitch.Y + top, pitch.Width, depth), Colour.Black.WithAlpha(0.13f));

        painter.Box(pitch, Fill.Down(Look.Hollow.WithAlpha(0.2f), Look.Hollow.WithAlpha(0.97f)));
    }

    private void PaintLamp(Painter painter, Vector2 at, float horizon)
    {
        // Both lamps aim at the same two points 40 below the horizon, so their beams cross. A
        // stage 440 wide has a spread of 132, and the cap of 260 holds from a width of about 867.
        float middle = Size.X / 2, spread = MathF.Min(Size.X * 0.3f, 260);
        painter.Draw(
            Shape.Lines([at, new(middle - spread, horizon + 40), new(middle + spread, horizon + 40)], closed: true),
            Fill.Down(Look.Ink.WithAlpha(0.13f), Look.Ink.WithAlpha(0)));
        painter.Oval(
            new Rect(at.X - 80, at.Y - 80, 160, 160),
            Fill.Glow(Look.Ink.WithAlpha(0.4f), Look.Ink.WithAlpha(0), new Vector2(0.5f), new Vector2(0.5f)));
        // Two rows of three bulbs: lamp 4 is in column 1 of row 1, at X - 4 and Y + 2.
        for (int lamp = 0; lamp < 6; lamp++)
            painter.Oval(new Rect(at.X - 16 + lamp % 3 * 12, at.Y - 10 + lamp / 3 * 12, 8, 8), Colour.White);
    }

    private static Shape DrawCrowd()
    {
        var path = new StringBuilder();
        // The fixed seed makes the crowd repeatable.
        var chance = new Random(11);
        // Nine rows from y = 4 to 100. With a shift of up to 2 and a figure 7 high the lowest ends
        // at 109, above the strip at 118.
        for (int y = 4; y < 112; y += 12)
        {
            // Steps of 8 to 18 keep figures 5 wide apart. The rows run to 1920, and the clip in
            // Draw cuts what passes the edge of the card.
            for (float x = 0; x < 1920; x += 8 + chance.NextSingle() * 10)
                path.Append(CultureInfo.InvariantCulture, $"M{x:0} {y + chance.Next(3)}h5v7h-5z");
        }

        return new Shape(path.ToString());
    }
}
