/*
 * Orders turns by StartTime alone, so those that start together compare equal whatever their
 * angles.
 */
namespace VisualEngine;

public sealed class RotationAccelerationChangeComparer : IComparer<RotationAccelerationChange>
{
    public static readonly RotationAccelerationChangeComparer Shared = new();

    public int Compare(RotationAccelerationChange x, RotationAccelerationChange y) => x.StartTime.CompareTo(y.StartTime);
}
