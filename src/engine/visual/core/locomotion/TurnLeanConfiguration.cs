namespace VisualEngine;

/// <summary>How a figure leans into a turn.</summary>
public sealed class TurnLeanConfiguration : Component
{
    public required Clip LeftLeanClip;
    public required Clip RightLeanClip;
    public required BodyMask LeanMask;

    /// <summary>The share of the lean that shows, by forward speed.</summary>
    public required Curve LeanLimitBySpeed;
}
