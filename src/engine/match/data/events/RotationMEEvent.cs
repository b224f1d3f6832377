/*
 * Changes how a runner turns, giving an angle with its velocity and acceleration; the base
 * supplies the runner and the Run event type.
 */
namespace ME;

public sealed class RotationMEEvent(float t, EntityId runnerId, Player runner, float angle,
    float angularVelocity, float angularAcceleration)
    : RunChangeMEEvent(t, runnerId, runner)
{
    public float Angle { get; } = angle;
    public float AngularVelocity { get; } = angularVelocity;
    public float AngularAcceleration { get; } = angularAcceleration;
}
