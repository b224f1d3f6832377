namespace VisualEngine;

/// <summary>How the ball is to leave.</summary>
public readonly struct QueryOutputVelocity(Vector3 velocity, float worldToAnimationScale)
{
    public readonly Vector3 DirectionAnimationSpace = Rotations.Normalize(velocity);
    public readonly float SpeedAnimationSpace = velocity.Length() * worldToAnimationScale;

    public override string ToString() => $"QuERY OUTPUT VELOCITY {DirectionAnimationSpace * SpeedAnimationSpace}";
}
