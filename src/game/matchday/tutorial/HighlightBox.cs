namespace MatchTutorial;

/// <summary>A ring that breathes around what is to be pressed.</summary>
internal sealed class HighlightBox : Widget
{
    private float breath;

    public HighlightBox() =>
        Add(new EveryFrame(() => Change(ref breath, 0.5f + 0.5f * MathF.Sin((float)Clock.RealTime * 5))));

    protected override float Overflow => 28;

    protected override void Paint(Painter painter)
    {
        var size = new Vector2(MathF.Min(Size.X, Size.Y));
        painter.Arc(new Rect((Size - size) / 2, size).Grow(12 + 8 * breath), 0, 360, Look.Ink, 6);
    }
}
