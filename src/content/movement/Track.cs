namespace Content;

/// <summary>A value over time, led smoothly through given moments and never beyond its neighbours.</summary>
public sealed class Track(params (float Time, float Value)[] keys)
{
    public float At(float time)
    {
        if (time <= keys[0].Time)
            return keys[0].Value;
        for (int i = 1; i < keys.Length; i++)
        {
            if (time > keys[i].Time)
                continue;
            ((float from, float a), (float to, float b)) = (keys[i - 1], keys[i]);
            float t = (time - from) / (to - from), length = to - from;
            float slopeA = SlopeAt(i - 1) * length, slopeB = SlopeAt(i) * length;
            float t2 = t * t, t3 = t2 * t;
            return (2 * t3 - 3 * t2 + 1) * a + (t3 - 2 * t2 + t) * slopeA + (3 * t2 - 2 * t3) * b + (t3 - t2) * slopeB;
        }
        return keys[^1].Value;
    }

    private float SlopeAt(int i)
    {
        if (i == 0 || i == keys.Length - 1)
            return 0;
        float before = (keys[i].Value - keys[i - 1].Value) / (keys[i].Time - keys[i - 1].Time);
        float after = (keys[i + 1].Value - keys[i].Value) / (keys[i + 1].Time - keys[i].Time);
        // A turning point is level; between two slopes the harmonic mean keeps the curve inside.
        return before * after <= 0 ? 0 : 2 * before * after / (before + after);
    }
}
