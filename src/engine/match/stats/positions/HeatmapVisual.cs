namespace ME;

/// <param name="Colors">From the hottest down.</param>
public sealed record HeatmapVisual(HeatmapColor[] Colors, Colour clear = default)
{
    public Colour GetColor(float value)
    {
        if (value == 0)
            return clear;
        float above = 1;
        foreach (HeatmapColor stop in Colors)
        {
            if (stop.minValue < value)
                return Colour.Lerp(stop.lowColor, stop.highColor, (value - stop.minValue) / above);
            above = stop.minValue;
        }
        return clear;
    }
}
