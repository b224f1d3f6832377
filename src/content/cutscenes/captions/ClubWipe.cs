using System.Numerics;
using ME.Data;
using Platform;

namespace Content;

/// <summary>Sweeps over the picture in the clubs' colours, hides a cut, and sweeps on.</summary>
internal sealed class ClubWipe : Widget
{
    // Cuts fall 0.45 to 1 s after the wipe's start.
    private const float ClosedAt = 0.4f, OpensAt = 1.1f, Seconds = 1.45f;
    private const float Slant = 260, Stripe = 56;

    private readonly TextLayout word = new("BRISVALE", Look.BigNumber);

    /// <summary>From -1, left of the picture, to 1.</summary>
    private float place = -1;

    public ObjectClip Sweep => new ObjectClip("Wipe0", Seconds).Change(
        new Curve(new CurveKey(0, -1, 3, 3), new CurveKey(ClosedAt, 0), new CurveKey(OpensAt, 0), new CurveKey(Seconds, 1, 4, 4)),
        value => Change(ref place, value));

    protected override void Paint(Painter painter)
    {
        if (MathF.Abs(place) >= 1)
            return;
        float rim = Slant + 2 * Stripe, whole = Size.X + 2 * rim, left = place * whole - rim, right = left + whole;
        Band(painter, Look.GroundBottom, left, right);
        for (int i = 0; i < 2; i++)
        {
            Colour colour = Broadcast.ColoursOf((TeamID)i).First;
            Band(painter, colour, right - (i + 1) * Stripe, right - i * Stripe);
            Band(painter, colour, left + i * Stripe, left + (i + 1) * Stripe);
            var underline = new Rect(Size.X / 2 + place * whole + (i - 1) * word.Size.X / 2,
                Size.Y / 2 + 64, word.Size.X / 2, 10);
            painter.Box(underline, colour);
        }
        painter.Text(word, (Size - word.Size) / 2 + new Vector2(place * whole, 0), Look.Ink);
    }

    private void Band(Painter painter, Colour colour, float left, float right) => painter.Draw(
        Shape.Lines([new(left + Slant, 0), new(right + Slant, 0), new(right, Size.Y), new(left, Size.Y)], closed: true), colour);
}
