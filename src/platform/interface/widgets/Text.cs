using System.Numerics;

namespace Platform;

/// <summary>
/// Words on the screen, with colour marks. On one line they shrink a little when room
/// is short, or else end in an ellipsis; with more lines they wrap.
/// </summary>
public class Text : Widget
{
    /// <summary>
    /// A text that would have to shrink below this share of its size, or
    /// below the smallest legible size, is cut instead.
    /// </summary>
    private const float LeastShrink = 0.75f, LeastSize = 20;

    private TextLayout? layout;
    private (float Least, float Most) layoutRoom;

    public Text(string text = "", TextStyle? style = null)
    {
        Value = text;
        Style = style ?? Look.Body;
    }

    /// <summary>What it says, marks included.</summary>
    public string Value { get; set => Reset(ref field, value ?? ""); } = "";

    public TextStyle Style { get; set => Reset(ref field, value); }

    public Colour Colour
    {
        get => Style.Colour;
        set => Style = Style with { Colour = value };
    }

    /// <summary>A line around the letters, for words over a picture.</summary>
    public Colour Outline { get; set => Change(ref field, value); }

    /// <summary>Where the lines stand in a box wider than they are: 0 left, 0.5 in the middle, 1 right.</summary>
    public float Align { get; set => Reset(ref field, value); }

    /// <summary>Where they stand in a box higher than they are.</summary>
    public float AlignDown { get; set => Change(ref field, value); } = 0.5f;

    public int MaxLines { get; set => Reset(ref field, value); } = 1;

    public bool Shrinks { get; set => Reset(ref field, value); } = true;

    /// <summary>What it says without its marks.</summary>
    public string Plain => MarkedText.Read(Value).Plain;

    public bool IsCut => layout?.IsCut ?? false;

    protected override Vector2 MeasureContent(Vector2 room)
    {
        Vector2 size = LayoutFor(room.X).Size;
        return new Vector2(MathF.Ceiling(size.X), MathF.Ceiling(size.Y));
    }

    protected override void ArrangeContent() => Placed();

    protected override void Paint(Painter painter)
    {
        if (Value.Length == 0)
            return;
        TextLayout text = Placed();
        painter.Text(text, new Vector2(Inside.X, Inside.Y + (Inside.Height - text.Size.Y) * AlignDown), Colour, Outline);
    }

    /// <summary>Measuring for another room makes a new layout, which doesn't know its box yet.</summary>
    private TextLayout Placed()
    {
        TextLayout text = LayoutFor(Inside.Width);
        text.Align = Align;
        text.BoxWidth = Inside.Width;
        return text;
    }

    private TextLayout LayoutFor(float width)
    {
        if (layout != null && layoutRoom.Least <= width && width <= layoutRoom.Most)
            return layout;
        layout = new TextLayout(Value, Style, width, MaxLines);
        if (Shrinks && (MaxLines == 1 ? layout.IsCut : layout.WidestWord > width))
            layout = Shrink(layout, width);
        if (Align == 0.5f)
            layout.Even();
        // A text that was not broken is the same in any room from its own width on.
        bool isWhole = layout.Lines.Count == 1 && !layout.IsCut && layout.Style.Size == Style.Size;
        layoutRoom = isWhole ? (layout.Size.X, float.PositiveInfinity) : (width, width);
        return layout;
    }

    private TextLayout Shrink(TextLayout cut, float width)
    {
        float size = Style.Size * width / (MaxLines == 1 ? new TextLayout(Value, Style).Size.X : cut.WidestWord);
        return size < MathF.Max(LeastShrink * Style.Size, LeastSize)
            ? cut
            : new TextLayout(Value, Style with { Size = size }, width, MaxLines);
    }

    private void Reset<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        layout = null;
        InvalidateLayout();
        Repaint();
    }
}
