using System.Numerics;

namespace Platform;

/// <summary>Values side by side, one group of bars for each label.</summary>
public class BarChart : Chart
{
    private const float BottomRoom = 36, TopRoom = 32;

    /// <summary>What the full height stands for; without it, the highest bar.</summary>
    public float? MaxValue { get; set { field = value; Redraw(); } }

    protected override void Draw(Painter painter)
    {
        Series[] shown = [.. Shown];
        int groups = shown.Length == 0 ? 0 : shown.Max(static series => series.Points.Count);
        if (groups == 0)
            return;
        float high = MathF.Max(MaxValue ?? HighestValue, 1e-6f), room = Size.X / groups, bottom = Size.Y - BottomRoom;
        float width = MathF.Min(56, room * 0.7f / shown.Length);
        painter.Box(new Rect(0, bottom, Size.X, Look.Hairline), Look.Line);
        for (int group = 0; group < groups; group++)
        {
            float middle = room * (group + 0.5f), x = middle - width * shown.Length / 2;
            if (group < Labels.Length)
                Write(painter, Labels[group], new Vector2(middle, Size.Y), new Vector2(0.5f, 1));
            foreach (Series series in shown)
            {
                float value = group < series.Points.Count ? series.Points[group].Y : 0;
                float height = MathF.Max(0, value) / high * (bottom - TopRoom);
                painter.Box(
                    new Rect(x + 3, bottom - height, width - 6, height),
                    Fill.Down(series.Colour, series.Colour.WithAlpha(0.6f)), MathF.Min(8, height / 2));
                Write(painter, Number(value), new Vector2(x + width / 2, bottom - height - 6), new Vector2(0.5f, 1), StrongLabel);
                x += width;
            }
        }
    }
}
