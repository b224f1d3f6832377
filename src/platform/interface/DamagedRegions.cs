namespace Platform;

/// <summary>
/// The places that must be painted again. What lies close together becomes one place; a clock in one corner and a
/// name in the other stay two, so that all between them is left alone.
/// </summary>
internal sealed class DamagedRegions
{
    private const int Most = 6;

    /// <summary>Square units that may be painted for nothing to save a region.</summary>
    private const float SmallWaste = 20_000;

    private readonly List<Rect> regions = [];

    public IReadOnlyList<Rect> Regions => regions;

    public void Clear() => regions.Clear();

    public void Add(Rect region)
    {
        if (region.IsEmpty)
            return;
        for (int i = 0; i < regions.Count; i++)
        {
            if (Waste(regions[i], region) > SmallWaste)
                continue;
            // The larger region may now reach others.
            region = Rect.Around(regions[i], region);
            regions.RemoveAt(i);
            i = -1;
        }
        if (regions.Count < Most)
            regions.Add(region);
        else
            JoinNearest(region);
    }

    private void JoinNearest(Rect region)
    {
        int nearest = 0;
        for (int i = 1; i < regions.Count; i++)
        {
            if (Waste(regions[i], region) < Waste(regions[nearest], region))
                nearest = i;
        }
        Rect joined = Rect.Around(regions[nearest], region);
        regions.RemoveAt(nearest);
        Add(joined);
    }

    private static float Waste(Rect a, Rect b) => Area(Rect.Around(a, b)) - Area(a) - Area(b);

    private static float Area(Rect rect) => rect.Width * rect.Height;
}
