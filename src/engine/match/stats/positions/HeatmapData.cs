using System.Runtime.InteropServices;

namespace ME;

/// <summary>A grid over the pitch that grows warm where something stays, and its picture.</summary>
/// <param name="size">From the centre to the edges, along and across.</param>
public sealed class HeatmapData(int width, int height, Vector2 center, Vector2 size)
{
    // The hottest tenth shows as one colour, so that a single spot doesn't pale the rest.
    private const float HottestShare = 0.1f;

    private readonly float[,] data = new float[width, height];
    private float lowestVal = 9999, highestVal = -9999;
    private PixelPicture? heatmap;
    private int dataOnLastRender, dataPointsInTotal;

    public float this[int x, int y] => data[x, y];

    public void AddDataPoint(Vector3 point, int radius)
    {
        (int x, int y) = WorldPosToCoords(point);
        AddDataPoint(x, y, radius);
    }

    public void AddDataPoint(int x, int y, int radius)
    {
        if (!AreCoordsInRange(x, y))
            return;
        dataPointsInTotal++;
        Heat(x, y, 1 - data[x, y]);
        float[] cone = HeatmapController.Instance.GetRadiusValues(radius);
        for (int column = Math.Max(x - radius, 0); column < Math.Min(x + radius, width); column++)
        {
            int middle = (column - x + radius) * 2 * radius + radius - y;
            for (int row = Math.Max(y - radius, 0); row < Math.Min(y + radius, height); row++)
                Heat(column, row, cone[middle + row]);
        }
        data[x, y] = data[x == 0 ? 1 : x - 1, y];
    }

    public (int X, int Y) WorldPosToCoords(Vector3 point) =>
        (Cell(point.X - center.X, size.X, width), Cell(point.Z - center.Y, size.Y, height));

    public bool AreCoordsInRange(int x, int y) => (uint)x < width && (uint)y < height;

    public bool DoWeNeedNewHeatmaps() => dataOnLastRender != dataPointsInTotal;

    public PixelPicture RenderHeatmap(HeatmapVisual hv)
    {
        heatmap ??= new PixelPicture(width, height, new byte[width * height * 4]);
        if (!DoWeNeedNewHeatmaps())
            return heatmap;
        float range = (highestVal - lowestVal) * (1 - HottestShare);
        Span<Colour32> pixels = MemoryMarshal.Cast<byte, Colour32>(heatmap.Pixels.AsSpan());
        for (int y = 0; y < height; y++)
        {
            for (int x = 0; x < width; x++)
                pixels[y * width + x] = hv.GetColor((data[x, y] - lowestVal) / range).ToBytes();
        }
        heatmap.MarkChanged();
        dataOnLastRender = dataPointsInTotal;
        return heatmap;
    }

    public void Cleanup()
    {
        Array.Clear(data);
        heatmap = null;
    }

    private void Heat(int x, int y, float by)
    {
        float value = data[x, y] += by;
        if (value < lowestVal)
            lowestVal = value;
        if (value > highestVal)
            highestVal = value;
    }

    /// <summary>Counts the edges at or below the place, so the first cell is for what lies outside.</summary>
    private static int Cell(float place, float half, int cells) =>
        Math.Clamp((int)MathF.Floor((place + half) / (2 * half) * cells) + 1, 0, cells - 1);
}
