/*
 * Gathers lengths in static fields that all callers share until ResetData; min and max start at
 * opposite extremes, so that the first ordinary length replaces both.
 */
namespace ME;

/// <summary>Count, mean and extremes of measured lengths.</summary>
public static class AverageTimeTaker
{
    public static int count;
    public static float sum, min = 1e8f, max = -1e8f;

    public static void AddInstance(float length)
    {
        min = MathF.Min(min, length);
        max = MathF.Max(max, length);
        count++;
        sum += length;
    }

    /// <summary>
    /// With nothing added the mean is NaN, as float division by zero does not throw.
    /// </summary>
    public static string GetDebugData() => $"Average Length: average over {count} was {sum / count} min {min} max {max}";

    public static void ResetData()
    {
        count = 0;
        sum = 0f;
        min = 1e8f;
        max = -1e8f;
    }
}
