using System.Numerics;
using Platform;

namespace VelderSpace;

/// <summary>A name that goes with somebody on the pitch.</summary>
internal sealed class NameTag : Panel
{
    private readonly Text name;

    public NameTag() : base(Look.GroundTop.WithAlpha(0.7f))
    {
        (Corner, Padding, Anchor, Pivot, IgnoresPointer) = (8, (10, 2), Anchor.TopLeft, new Vector2(0.5f, 1), true);
        AddChild(new Text("", Look.SmallStrong with { Size = 20 }).As(out name));
        this.Hidden();
    }

    public void Show(string text, bool isOnBall, Vector2 at)
    {
        name.Value = text;
        name.Colour = isOnBall ? Look.Accent : Look.Ink;
        // Whole units, or the letters would shimmer.
        Offset = new Vector2(MathF.Round(at.X), MathF.Round(at.Y));
        SetActive(true);
    }
}
