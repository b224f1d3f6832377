/*
 * Walks along two runs in steps of half a second and notes, under each step's time, where they
 * meet. A crossing of the two ways within a step is preferred to mere closeness at its end.
 */
namespace VisualEngine;

public static class RunIntersectionHelpers
{
    private const float k_sampleRate = 0.5f;
    private const float k_radiusCheck = 1.5f;

    /// <summary>When two runs cross, with the point's x and z as x and y, or come close, with the point between them.</summary>
    public static Dictionary<float, Vector3> IntersectionCheck(RunTimeline run1, RunTimeline run2, float startTime, float endTime)
    {
        Dictionary<float, Vector3> meetings = [];
        // The first step needs a place to come from, so a crossing in the half second before the
        // start is noted under the start time.
        Vector3 before1 = run1.GetPositionAtTime(startTime - k_sampleRate), before2 =
            run2.GetPositionAtTime(startTime - k_sampleRate);
        // The end time itself is not sampled; an end at or before the start gives an empty result.
        for (int step = 0; startTime + step * k_sampleRate < endTime; step++)
        {
            float time = startTime + step * k_sampleRate;
            Vector3 now1 = run1.GetPositionAtTime(time), now2 = run2.GetPositionAtTime(time);
            if (LineUtil.IntersectLineSegments2D(ConvertTo2D(before1), ConvertTo2D(now1),
                ConvertTo2D(before2), ConvertTo2D(now2), out Vector2 crossing))
                meetings[time] = new Vector3(crossing, 0);
            else if (Vector3.Distance(now1, now2) < k_radiusCheck)
                meetings[time] = (now1 + now2) / 2;
            (before1, before2) = (now1, now2);
        }
        return meetings;
    }

    public static Vector2 ConvertTo2D(Vector3 pos) => new(pos.X, pos.Z);
}
