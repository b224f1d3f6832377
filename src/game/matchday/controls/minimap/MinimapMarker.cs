namespace Zavo;

/// <summary>A dot with a fine edge, so that dark kits show too.</summary>
public sealed class MinimapMarker(Colour colour) : Widget
{
    /// <summary>The steered player's is.</summary>
    public bool IsRinged { get; set => Change(ref field, value); }

    protected override void Paint(Painter painter)
    {
        var area = new Rect(default, Size);
        painter.Oval(area, colour);
        painter.Arc(area, 0, 360, Look.Ink.WithAlpha(0.7f), 1.5f);
        if (IsRinged)
            painter.Arc(area.Grow(7), 0, 360, Look.Accent, 4);
    }
}
