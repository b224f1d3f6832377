/*
 * Orders segments by start alone; those starting together compare as equal.
 */
namespace VisualEngine;

public sealed class OverrideSegmentInfoComparer : IComparer<OverrideSegmentInfo>
{
    public int Compare(OverrideSegmentInfo x, OverrideSegmentInfo y) => x.StartTime.CompareTo(y.StartTime);
}
