/*
 * Draws a rounded bar filled according to a share, which Show stores along with colour and place
 * for Paint to use. It starts hidden and Show does not reveal it, so the caller has to.
 */
using System.Numerics;
using Platform;

namespace VelderSpace;

/// <summary>A thin bar that goes with the steered player. It follows its value without delay.</summary>
internal sealed class Gauge : Widget
{
    private const float Rim = 3;

    private float share;
    private Colour colour;

    public Gauge()
    {
        (Anchor, IgnoresPointer, Pivot, Width, Height) = (Anchor.TopLeft, true, new Vector2(0.5f, 1), 96, 16);
        this.Hidden();
    }

    public void Show(float share, Colour colour, Vector2 at)
    {
        Change(ref this.share, share);
        Change(ref this.colour, colour);
        Offset = new Vector2(MathF.Round(at.X), MathF.Round(at.Y));
    }

    protected override void Paint(Painter painter)
    {
        painter.Box(new Rect(default, Size), Look.GroundTop.WithAlpha(0.8f), Size.Y / 2);
        float height = Size.Y - 2 * Rim;
        // A small share is widened to a full round end: of 90 by 10 inside the rim, 0.05 would
        // give 4.5 and is drawn as 10. A share above 1 would run over the rim.
        if (share > 0)
            painter.Box(new Rect(Rim, Rim, MathF.Max(height, (Size.X - 2 * Rim) * share), height), colour, height / 2);
    }
}
