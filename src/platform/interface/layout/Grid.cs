using System.Numerics;

namespace Platform;

/// <summary>Equal cells, row by row in the order of the widgets.</summary>
public class Grid : Widget
{
    private const float CellWidth = 240;

    /// <summary>How many stand side by side; 0 means as many as fit.</summary>
    public int Columns { get; set => ChangeLayout(ref field, value); }

    /// <summary>Without it a row is as high as its highest cell.</summary>
    public float? CellHeight { get; set => ChangeLayout(ref field, value); }
    public float Gap { get; set => ChangeLayout(ref field, value); } = Look.Gap;

    protected override Vector2 MeasureContent(Vector2 room)
    {
        float height = Walk(new Rect(Vector2.Zero, room), arrange: false);
        int columns = ColumnsIn(room.X);
        return new Vector2(float.IsFinite(room.X) && Columns > 0 ? room.X : columns * CellWidth + (columns - 1) * Gap, height);
    }

    protected override void ArrangeContent() => Walk(Inside, arrange: true);

    private float Walk(Rect inside, bool arrange)
    {
        int columns = ColumnsIn(inside.Width);
        float width = Columns > 0 && float.IsFinite(inside.Width) ? (inside.Width - (columns - 1) * Gap) / columns : CellWidth;
        float y = 0;
        for (int start = 0; ; y += Gap)
        {
            (int end, float height) = MeasureRow(start, columns, width);
            if (end == start)
                return MathF.Max(0, y - Gap);
            if (arrange)
                ArrangeRow(start, end, inside.Position + new Vector2(0, y), new Vector2(width, height));
            start = end;
            y += height;
        }
    }

    /// <summary>Gives the index after the row's last child, and the row's height.</summary>
    private (int End, float Height) MeasureRow(int start, int columns, float width)
    {
        int found = 0, index = start;
        float height = 0;
        for (; index < Children.Count && found < columns; index++)
        {
            if (Children[index] is not Widget { ActiveSelf: true, IgnoresLayout: false } widget)
                continue;
            found++;
            height = CellHeight ?? MathF.Max(height, widget.Measure(new Vector2(width, float.PositiveInfinity)).Y);
        }
        return found == 0 ? (start, 0) : (index, height);
    }

    private void ArrangeRow(int start, int end, Vector2 at, Vector2 cell)
    {
        for (int i = start; i < end; i++)
        {
            if (Children[i] is not Widget { ActiveSelf: true, IgnoresLayout: false } widget)
                continue;
            widget.ArrangeIn(new Rect(at, cell));
            at.X += cell.X + Gap;
        }
    }

    private int ColumnsIn(float width) =>
        Columns > 0 ? Columns
        : float.IsFinite(width) ? Math.Max(1, (int)((width + Gap) / (CellWidth + Gap)))
        : Math.Max(1, Children.Count);
}
