/*
 * Stores places from a position function at even steps, from StartTime up to but not including
 * EndTime, and later answers from the stored list without blending between neighbours.
 */
namespace ME;

/// <summary>Places of the shown ball over a stretch of time.</summary>
public class VisualTimelineSample
{
    public const float MinSampleSize = 0.005f;

    public float StartTime;
    public float EndTime;
    public List<Vector3> positions;

    /// <param name="reused">The list of a sample that is no longer needed.</param>
    public VisualTimelineSample(
        float st, float et, int samplesToTake, Func<float, Vector3> sampleFrom, List<Vector3>? reused = null)
    {
        StartTime = st;
        EndTime = et;
        // Short stretches get fewer samples than asked for: 200 over 0.1 seconds would be 0.0005
        // apart, which is raised to 0.005 and gives about 20.
        float step = MathF.Max((et - st) / samplesToTake, MinSampleSize);
        positions = reused ?? [];
        positions.Clear();
        positions.EnsureCapacity((int)(MathF.Max(et - st, 0) / step) + 2);
        for (float t = st; t < et; t += step)
            positions.Add(sampleFrom(t));
    }

    public Vector3 GetPosition(float time)
    {
        if (positions.Count == 0)
            return Vector3.Zero;
        if (time < StartTime)
            return positions[0];
        if (time > EndTime)
            return positions[^1];
        float span = EndTime - StartTime;
        float share = span > 0 ? (time - StartTime) / span : 0;
        // The share of the stretch becomes an index: halfway through 200 samples is 99.5, which
        // rounds to the even 100.
        return positions[(int)MathF.Round(share * (positions.Count - 1))];
    }

    public bool IsPointBetweenTimes(float time) => StartTime <= time && time <= EndTime;
}
