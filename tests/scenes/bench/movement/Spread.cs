namespace Desktop;

/// <summary>Millions of measurements, kept as counts in narrow steps.</summary>
internal sealed class Spread(float step)
{
    private readonly long[] counts = new long[4000];

    public long Count { get; private set; }
    public float Most { get; private set; }

    public void Add(float value)
    {
        counts[(int)Math.Clamp(MathF.Ceiling(value / step), 0, counts.Length - 1)]++;
        (Count, Most) = (Count + 1, MathF.Max(Most, value));
    }

    /// <summary>The value that a share of the measurements does not pass, rounded up to a step.</summary>
    public float At(double share)
    {
        long seen = 0;
        for (int i = 0; i < counts.Length - 1; i++)
        {
            if ((seen += counts[i]) >= share * Count)
                return MathF.Min(i * step, Most);
        }
        return Most;
    }
}
