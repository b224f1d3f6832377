using System.Numerics;

namespace Platform;

/// <summary>Shares of a whole as a ring, with their names beside it. Each series is one slice.</summary>
public class PieChart : Chart
{
    protected override void Draw(Painter painter)
    {
        float across = MathF.Min(Size.Y, Size.X * 0.5f), ring = across * 0.17f;
        var area = new Rect(0, (Size.Y - across) / 2, across, across);
        float sum = Shown.Sum(static series => MathF.Max(0, Value(series)));
        if (sum <= 0)
            painter.Arc(area, 0, 360, Look.Hollow, ring);
        float from = 0, y = area.Centre.Y - Shown.Count() * 20 + 20;
        foreach (Series series in Shown)
        {
            float share = sum > 0 ? MathF.Max(0, Value(series)) / sum : 0;
            // Round ends reach over by half the ring's width, so each slice gives that up at both ends.
            float give = ring / 2 / (across / 2 - ring / 2) * 180 / MathF.PI + 1.5f;
            if (share > 0)
                painter.Arc(area, from + give, MathF.Max(0.1f, share * 360 - 2 * give), series.Colour, ring);
            from += share * 360;
            painter.Oval(new Rect(across + 32, y - 8, 16, 16), series.Colour);
            Write(painter, series.Name, new Vector2(across + 62, y), new Vector2(0, 0.5f), Look.Small with { Colour = Look.Ink });
            Write(painter, Writing.Percent(share * 100), new Vector2(Size.X, y), new Vector2(1, 0.5f),
                Look.Small with { Figures = true });
            y += 40;
        }
    }

    private static float Value(Series series) => series.Points.Count > 0 ? series.Points[0].Y : 0;
}
