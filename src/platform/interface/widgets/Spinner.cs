namespace Platform;

/// <summary>Says that something is happening.</summary>
public class Spinner : Widget
{
    private const double TurnsPerSecond = 0.9;

    public Spinner(float size = 56)
    {
        Width = Height = size;
        Anchor = Anchor.Centre;
        Tag = "Spinner";
        Add(new EveryFrame(Repaint));
    }

    protected override void Paint(Painter painter)
    {
        var area = new Rect(default, Size);
        float width = MathF.Max(3, Size.X / 9);
        painter.Arc(area, 0, 360, Look.Line.WithAlpha(0.6f), width);
        painter.Arc(area, (float)(Clock.RealTime * TurnsPerSecond % 1 * 360), 90, Look.Accent, width);
    }
}
