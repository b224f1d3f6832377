namespace Platform;

/// <summary>How far something is, with an optional mark where it wants to be.</summary>
public class ProgressBar : Widget
{
    private float shown;

    public ProgressBar(float value = 0)
    {
        Value = value;
        Height = 16;
    }

    /// <summary>0 to 1. A change on screen runs there.</summary>
    public float Value
    {
        get;
        set
        {
            float held = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1);
            if (field == held)
                return;
            field = held;
            float from = shown;
            if (Scene == null)
                shown = held;
            else
                Tween.Run(this, Look.Calm, t =>
                {
                    shown = float.Lerp(from, held, t);
                    Repaint();
                }, purpose: "fill");
        }
    }

    public Fill Fill { get; set => Change(ref field, value); } = Fill.Across(Look.Good, Look.Accent);

    public float? Mark { get; set => Change(ref field, value); }

    /// <summary>For a bar that lies on a picture, whose dark would swallow an empty one.</summary>
    public Colour Edge { get; set => Change(ref field, value); }

    protected override void Paint(Painter painter)
    {
        var area = new Rect(default, Size);
        float corner = Size.Y / 2;
        painter.Box(area, Look.Hollow, corner);
        if (Edge.A > 0)
            painter.Frame(area, Edge, Look.Hairline, corner);
        if (shown > 0)
            painter.Box(area with { Width = MathF.Max(Size.Y, Size.X * shown) }, Fill, corner);
        if (Mark is { } mark)
            painter.Box(new Rect(Size.X * mark - 2, -7, 4, Size.Y + 14), Look.Ink, 2);
    }
}
