namespace Platform;

/// <summary>The usual surface of a page: padded, with a fine edge, its content from top to bottom.</summary>
public class Card : Column
{
    public Card()
    {
        Padding = Look.Padding;
        Gap = 16;
    }

    public Fill Fill { get; set => Change(ref field, value); } = Look.Surface;
    public Fill Edge { get; set => Change(ref field, value); } = Look.Line.WithAlpha(0.6f);
    public bool Floats { get; set => Change(ref field, value); } = true;

    protected override bool CatchesByNature => true;
    protected override float ClipCorner => Look.Corner;
    protected override float Overflow => Floats ? Look.ShadowReach : 2;

    protected override void Paint(Painter painter)
    {
        var area = new Rect(default, Size);
        if (Floats)
            painter.Shadow(area, Look.ShadowColour, Look.ShadowBlur, Look.ShadowOffset, Look.Corner);
        painter.Box(area, Fill, Look.Corner);
        painter.Frame(area, Edge, Look.Hairline, Look.Corner);
    }
}
