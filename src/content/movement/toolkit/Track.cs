namespace Content;

/// <summary>A value over time, led smoothly through given moments and never beyond its neighbours.</summary>
public sealed class Track
{
    private readonly (float Time, float Value)[] keys;
    private readonly float[] slopes;

    public Track(params (float Time, float Value)[] keys)
    {
        (this.keys, slopes) = (keys, new float[keys.Length]);
        for (int i = 1; i < keys.Length; i++)
        {
            if (keys[i].Time <= keys[i - 1].Time)
                throw new ArgumentException($"A track's moments must rise, but {keys[i].Time} follows {keys[i - 1].Time}.");
        }
        for (int i = 1; i < keys.Length - 1; i++)
        {
            (float before, float after) = (Climb(i - 1), Climb(i));
            // A turning point is level; between two slopes the harmonic mean keeps the curve inside.
            slopes[i] = before * after <= 0 ? 0 : 2 * before * after / (before + after);
        }
    }

    /// <summary>Sets how fast the value changes at one of its moments. Unless so set, both ends are level.</summary>
    public Track Sloping(float time, float slope)
    {
        slopes[Array.FindIndex(keys, key => key.Time == time)] = slope;
        return this;
    }

    public float At(float time)
    {
        if (time <= keys[0].Time)
            return keys[0].Value;
        for (int i = 1; i < keys.Length; i++)
        {
            if (time > keys[i].Time)
                continue;
            float length = keys[i].Time - keys[i - 1].Time, t = (time - keys[i - 1].Time) / length, t2 = t * t, t3 = t2 * t;
            return keys[i - 1].Value + (3 * t2 - 2 * t3) * (keys[i].Value - keys[i - 1].Value)
                + ((t3 - 2 * t2 + t) * slopes[i - 1] + (t3 - t2) * slopes[i]) * length;
        }
        return keys[^1].Value;
    }

    private float Climb(int from) => (keys[from + 1].Value - keys[from].Value) / (keys[from + 1].Time - keys[from].Time);
}
