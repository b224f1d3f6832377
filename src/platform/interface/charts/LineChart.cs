using System.Numerics;

namespace Platform;

/// <summary>Values over time.</summary>
public class LineChart : Chart
{
    private const float LeftRoom = 72, BottomRoom = 36;

    /// <summary>The part of the values that is shown; without it, all.</summary>
    public Rect? View { get; set { field = value; Redraw(); } }

    /// <summary>Writes the figure where the scale begins at nothing.</summary>
    public bool LabelsZero { get; set { field = value; Redraw(); } } = true;

    public float LineThickness { get; set { field = value; Redraw(); } } = 4;

    /// <summary>Of the dot at a line's end.</summary>
    public float PointSize { get; set { field = value; Redraw(); } } = 14;

    protected override void Draw(Painter painter)
    {
        Rect view = View ?? AllValues();
        var plot = Rect.Between(LeftRoom, 12, Size.X - 12, Size.Y - BottomRoom);
        float step = StepFor(view.Height);
        for (float value = MathF.Ceiling(view.Y / step) * step; value <= view.Bottom + step / 100; value += step)
        {
            float y = plot.Bottom - (value - view.Y) / view.Height * plot.Height;
            painter.Box(new Rect(plot.X, y - 1, plot.Width, 1), Look.Line.WithAlpha(0.6f));
            if (value != 0 || LabelsZero)
                Write(painter, Number(value), new Vector2(plot.X - 14, y), new Vector2(1, 0.5f));
        }
        for (int i = 0; i < Labels.Length; i++)
        {
            float x = plot.X + (Labels.Length > 1 ? i / (Labels.Length - 1f) : 0.5f) * plot.Width;
            Write(
                painter, Labels[i], new Vector2(x, Size.Y), new Vector2(Labels.Length > 1 ? i / (Labels.Length - 1f) : 0.5f, 1));
        }
        foreach (Series series in Shown)
            PaintSeries(painter, series, view, plot);
    }

    private void PaintSeries(Painter painter, Series series, Rect view, Rect plot)
    {
        if (series.Points.Count == 0)
            return;
        Span<Vector2> line = new Vector2[series.Points.Count + 2];
        for (int i = 0; i < series.Points.Count; i++)
            line[i] =
                plot.Position
                + new Vector2((series.Points[i].X - view.X) / view.Width, 1 - (series.Points[i].Y - view.Y) / view.Height)
                    * plot.Size;
        Span<Vector2> points = line[..series.Points.Count];
        painter.Save();
        painter.Clip(plot.Grow(8));
        line[^2] = new Vector2(points[^1].X, plot.Bottom);
        line[^1] = new Vector2(points[0].X, plot.Bottom);
        painter.Draw(Shape.Lines(line, closed: true), Fill.Down(series.Colour.WithAlpha(0.28f), series.Colour.WithAlpha(0)));
        painter.Stroke(Shape.Lines(points), series.Colour, LineThickness);
        painter.Oval(new Rect(points[^1] - new Vector2(PointSize / 2), new Vector2(PointSize)), series.Colour);
        painter.Restore();
    }

    private Rect AllValues()
    {
        var all = Shown.SelectMany(static series => series.Points).ToList();
        if (all.Count == 0)
            return new Rect(0, 0, 1, 1);
        float left = all.Min(static p => p.X), right = all.Max(static p => p.X);
        float low = MathF.Min(0, all.Min(static p => p.Y)), high = all.Max(static p => p.Y);
        float step = StepFor(high - low);
        return Rect.Between(left, low, MathF.Max(right, left + 1), MathF.Max(low + step, MathF.Ceiling(high / step) * step));
    }
}
