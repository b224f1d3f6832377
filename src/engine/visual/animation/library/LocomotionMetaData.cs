namespace VisualEngine;

/// <summary>The clip times at which each foot lands; negative for a foot that does not.</summary>
public readonly record struct LocomotionMetaData(float LeftFootFallTime, float RightFootFallTime)
{
    public static readonly LocomotionMetaData None = new(-1, -1);

    public LocomotionMetaData Mirrored => new(RightFootFallTime, LeftFootFallTime);
}
