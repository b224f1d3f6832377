using System.Numerics;

namespace Platform;

/// <summary>
/// Several strengths around a middle, so that a player's character shows as a shape. The first series is an area, and the others
/// are lines over it.
/// </summary>
public class RadarChart : Chart
{
    private const int Rings = 4, MaxValue = 100;

    public float LineThickness { get; set { field = value; Redraw(); } } = 3.5f;

    public float PointSize { get; set { field = value; Redraw(); } } = 12;

    protected override void Draw(Painter painter)
    {
        int count = Labels.Length;
        if (count < 3)
            return;
        Vector2 middle = Size / 2;
        float radius = MathF.Max(0, MathF.Min(Size.X / 2 - 96, Size.Y / 2 - 46));
        var corners = new Vector2[count];
        for (int ring = Rings; ring > 0; ring--)
        {
            for (int i = 0; i < count; i++)
                corners[i] = middle + Direction(i, count) * radius * ring / Rings;
            Shape outline = Shape.Lines(corners, closed: true);
            if (ring == Rings)
                painter.Draw(outline, Look.Hollow.WithAlpha(0.7f));
            painter.Stroke(outline, Look.Line.WithAlpha(0.8f), 1.5f);
        }
        for (int i = 0; i < count; i++)
        {
            Vector2 direction = Direction(i, count);
            painter.Line(middle, middle + direction * radius, Look.Line.WithAlpha(0.5f), 1.5f);
            Write(painter, Labels[i], middle + direction * (radius + 18), (Vector2.One - direction) / 2, StrongLabel);
        }
        foreach (Series series in Shown)
        {
            for (int i = 0; i < count; i++)
            {
                float value = i < series.Points.Count ? Math.Clamp(series.Points[i].Y / MaxValue, 0, 1) : 0;
                corners[i] = middle + Direction(i, count) * radius * value;
            }
            Shape shape = Shape.Lines(corners, closed: true);
            if (series == Series[0])
            {
                painter.Draw(shape, series.Colour.WithAlpha(0.45f));
                continue;
            }
            painter.Stroke(shape, series.Colour, LineThickness);
            foreach (Vector2 corner in corners)
                painter.Oval(new Rect(corner - new Vector2(PointSize / 2), new Vector2(PointSize)), series.Colour);
        }
    }

    private static Vector2 Direction(int index, int count)
    {
        float angle = index * MathF.Tau / count;
        return new Vector2(MathF.Sin(angle), -MathF.Cos(angle));
    }
}
