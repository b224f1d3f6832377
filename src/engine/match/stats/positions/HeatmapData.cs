using System.Runtime.InteropServices;

namespace ME;

/// <summary>A grid over the pitch that grows warm where something stays, and its picture.</summary>
/// <param name="size">From the centre to the edges, along and across.</param>
public sealed class HeatmapData(int width, int height, Vector2 center, Vector2 size)
{
    // The hottest tenth shows as one colour, so that a single spot doesn't pale the rest.
    private const float HottestShare = 0.1f;

    // Few matches have their maps looked at, so the places are only noted and warm the grid when it is read.
    private readonly List<(short X, short Y, short Radius)> waiting = [];
    private float[,]? data;
    private float lowestVal = 9999, highestVal = -9999;
    private PixelPicture? heatmap;
    private int dataOnLastRender, dataPointsInTotal;

    public float this[int x, int y] => Warmed()[x, y];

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
        waiting.Add(((short)x, (short)y, (short)radius));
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
        float[,] warmed = Warmed();
        float range = (highestVal - lowestVal) * (1 - HottestShare);
        Span<Colour32> pixels = MemoryMarshal.Cast<byte, Colour32>(heatmap.Pixels.AsSpan());
        for (int y = 0; y < height; y++)
        {
            for (int x = 0; x < width; x++)
                pixels[y * width + x] = hv.GetColor((warmed[x, y] - lowestVal) / range).ToBytes();
        }
        heatmap.MarkChanged();
        dataOnLastRender = dataPointsInTotal;
        return heatmap;
    }

    public void Cleanup()
    {
        waiting.Clear();
        (data, heatmap) = (null, null);
    }

    private float[,] Warmed()
    {
        float[,] warmed = data ??= new float[width, height];
        foreach ((short x, short y, short radius) in waiting)
            Warm(warmed, x, y, radius);
        waiting.Clear();
        return warmed;
    }

    private void Warm(float[,] data, int x, int y, int radius)
    {
        Heat(ref data[x, y], 1 - data[x, y]);
        float[] cone = HeatmapController.Instance.GetRadiusValues(radius);
        for (int column = Math.Max(x - radius, 0); column < Math.Min(x + radius, width); column++)
        {
            int middle = (column - x + radius) * 2 * radius + radius - y;
            for (int row = Math.Max(y - radius, 0); row < Math.Min(y + radius, height); row++)
                Heat(ref data[column, row], cone[middle + row]);
        }
        data[x, y] = data[x == 0 ? 1 : x - 1, y];
    }

    private void Heat(ref float cell, float by)
    {
        float value = cell += by;
        if (value < lowestVal)
            lowestVal = value;
        if (value > highestVal)
            highestVal = value;
    }

    /// <summary>Counts the edges at or below the place, so the first cell is for what lies outside.</summary>
    private static int Cell(float place, float half, int cells) =>
        Math.Clamp((int)MathF.Floor((place + half) / (2 * half) * cells) + 1, 0, cells - 1);
}
