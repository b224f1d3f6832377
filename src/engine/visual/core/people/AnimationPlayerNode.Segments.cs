namespace VisualEngine;

public sealed partial class AnimationPlayerNode
{
    public static readonly OverrideSegmentInfoComparer s_OverrideSegmentInfoComparer = new();

    /// <summary>When the run is overridden: in order and without overlaps.</summary>
    public readonly List<OverrideSegmentInfo> OverrideSegments = [];
    public readonly List<OverrideSegmentInfo> OverrideRotationSegments = [];

    public void OverrideRunSegment(float startTime, float endTime, PlayerMovementLogicSourceType sourceType) =>
        OverrideSegment(OverrideSegments, new(startTime, endTime, sourceType));

    public void OverrideRotationSegment(float startTime, float endTime, PlayerMovementLogicSourceType sourceType) =>
        OverrideSegment(OverrideRotationSegments, new(startTime, endTime, sourceType));

    public bool WillOverrideTimeline(float time, bool includesRotation) =>
        FindSegmentIndexCoveringTime(time, includesRotation ? OverrideRotationSegments : OverrideSegments) >= 0;

    public bool WillOverrideRotationTimeline(float time, bool includesRotation) => WillOverrideTimeline(time, true);

    public static int GetSegmentIndexAtOrBeforeTime(float time, List<OverrideSegmentInfo> overrideSegments) =>
        Search(overrideSegments, time) is var index && index >= 0 ? index : ~index - 1;

    public static int GetSegmentIndexAtOrAfterTime(float time, List<OverrideSegmentInfo> overrideSegments) =>
        Search(overrideSegments, time) is var index && index >= 0 ? index : ~index;

    public static int FindSegmentIndexCoveringTime(float time, List<OverrideSegmentInfo> overrideSegments)
    {
        int index = GetSegmentIndexAtOrBeforeTime(time, overrideSegments);
        return index >= 0 && time <= overrideSegments[index].EndTime ? index : -1;
    }

    private static int Search(List<OverrideSegmentInfo> segments, float time) =>
        segments.BinarySearch(new OverrideSegmentInfo(time, time, default), s_OverrideSegmentInfoComparer);

    /// <summary>The new span wins: older ones are cut back, split or removed.</summary>
    private static void OverrideSegment(List<OverrideSegmentInfo> segments, OverrideSegmentInfo added)
    {
        (float start, float end, _) = added;
        if (segments.Count == 0 || start >= segments[^1].EndTime)
        {
            segments.Add(added);
            return;
        }
        if (end <= segments[0].StartTime)
        {
            segments.Insert(0, added);
            return;
        }

        int i = Math.Max(GetSegmentIndexAtOrBeforeTime(start, segments), 0);
        int firstInside = segments[i].StartTime < start ? i + 1 : i;
        int afterInside = firstInside;
        while (afterInside < segments.Count && segments[afterInside].EndTime <= end)
            afterInside++;
        segments.RemoveRange(firstInside, afterInside - firstInside);

        i = Math.Min(i, segments.Count - 1);
        if (i >= 0 && segments[i] is var older && older.StartTime <= start)
        {
            segments[i++] = older with { EndTime = MathF.Min(older.EndTime, start) };
            if (older.EndTime > end)
                segments.Insert(i, older with { StartTime = end });
        }
        i = Math.Max(i, 0);
        if (i < segments.Count && segments[i].StartTime < end)
            segments[i] = segments[i] with { StartTime = end };
        segments.Insert(i, added);
    }

    private static void ChopSegments(List<OverrideSegmentInfo> segments, float time)
    {
        int index = FindSegmentIndexCoveringTime(time, segments);
        if (index >= 0)
            segments.RemoveRange(index, segments.Count - index);
    }

    private static void DropEndedSegments(List<OverrideSegmentInfo> segments, float time)
    {
        while (segments.Count > 0 && time > segments[0].EndTime)
            segments.RemoveAt(0);
    }
}
