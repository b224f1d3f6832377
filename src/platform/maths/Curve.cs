namespace Platform;

/// <summary>A value over time through keys. Outside the keys the first and the last value hold.</summary>
public sealed class Curve
{
    private readonly List<CurveKey> keys = [];
    private readonly List<Tangents?> tangents = [];

    public Curve(params ReadOnlySpan<CurveKey> keys)
    {
        foreach (CurveKey key in keys)
            Insert(key, null);
    }

    /// <summary>The straight line from 0 to 1.</summary>
    public static Curve Line { get; } = new(new CurveKey(0, 0, 1, 1), new CurveKey(1, 1, 1, 1));

    public IReadOnlyList<CurveKey> Keys => keys;

    /// <summary>Gives the key's index, or -1 when there is one at that time already.</summary>
    public int AddKey(float time, float value, Tangents shape = Tangents.Smooth)
    {
        int index = Insert(new CurveKey(time, value), shape);
        if (index >= 0)
            ShapeAround(index);
        return index;
    }

    public float Evaluate(float time)
    {
        if (keys.Count == 0)
            return 0;
        if (!(time > keys[0].Time))
            return keys[0].Value;
        if (time >= keys[^1].Time)
            return keys[^1].Value;

        int next = KeyAfter(time);
        CurveKey a = keys[next - 1], b = keys[next];
        float span = b.Time - a.Time, t = (time - a.Time) / span;
        float t2 = t * t, t3 = t2 * t;
        return (2 * t3 - 3 * t2 + 1) * a.Value + (t3 - 2 * t2 + t) * span * a.SlopeOut
            + (3 * t2 - 2 * t3) * b.Value + (t3 - t2) * span * b.SlopeIn;
    }

    private int Insert(CurveKey key, Tangents? shape)
    {
        int index = KeyAfter(key.Time);
        if (index > 0 && keys[index - 1].Time == key.Time)
            return -1;
        keys.Insert(index, key);
        tangents.Insert(index, shape);
        return index;
    }

    /// <summary>The first key later than a time, or the count.</summary>
    private int KeyAfter(float time)
    {
        int low = 0, high = keys.Count;
        while (low < high)
        {
            int middle = (low + high) / 2;
            if (keys[middle].Time <= time)
                low = middle + 1;
            else
                high = middle;
        }
        return low;
    }

    private void ShapeAround(int index)
    {
        for (int i = Math.Max(0, index - 1); i <= Math.Min(keys.Count - 1, index + 1); i++)
        {
            if (tangents[i] is not { } shape)
                continue;
            float before = i > 0 ? Slope(i - 1) : i < keys.Count - 1 ? Slope(i) : 0;
            float after = i < keys.Count - 1 ? Slope(i) : before;
            keys[i] = shape switch
            {
                Tangents.Flat => keys[i] with { SlopeIn = 0, SlopeOut = 0 },
                Tangents.Straight => keys[i] with { SlopeIn = before, SlopeOut = after },
                _ => keys[i] with { SlopeIn = (before + after) / 2, SlopeOut = (before + after) / 2 },
            };
        }
    }

    private float Slope(int from) => (keys[from + 1].Value - keys[from].Value) / (keys[from + 1].Time - keys[from].Time);
}
