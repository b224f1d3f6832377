/*
 * Orders run sections by StartTime alone, as RunTimeline needs for inserting them.
 */
namespace VisualEngine;

public sealed class RunAccelerationChangeComparer : IComparer<RunAccelerationChange>
{
    public static readonly RunAccelerationChangeComparer Shared = new();

    public int Compare(RunAccelerationChange x, RunAccelerationChange y) => x.StartTime.CompareTo(y.StartTime);
}
