namespace Platform;

/// <summary>A surface with content on it: a plain one, one with a frame, or one that floats.</summary>
public class Panel : Widget
{
    public Panel() { }

    public Panel(Fill fill) => Fill = fill;

    public Fill Fill { get; set => Change(ref field, value); } = Look.Surface;
    public Fill Edge { get; set => Change(ref field, value); } = Colour.Clear;
    public float EdgeWidth { get; set => Change(ref field, value); } = Look.Hairline;
    public float Corner { get; set => Change(ref field, value); } = Look.Corner;
    public bool Floats { get; set => Change(ref field, value); }

    protected override bool CatchesByNature => !Fill.IsClear;
    protected override float ClipCorner => Corner;
    protected override float Overflow => Floats ? Look.ShadowReach : 2;

    protected override void Paint(Painter painter)
    {
        var area = new Rect(default, Size);
        if (Floats)
            painter.Shadow(area, Look.ShadowColour, Look.ShadowBlur, Look.ShadowOffset, Corner);
        if (!Fill.IsClear)
            painter.Box(area, Fill, Corner);
        if (!Edge.IsClear)
            painter.Frame(area, Edge, EdgeWidth, Corner);
    }
}
