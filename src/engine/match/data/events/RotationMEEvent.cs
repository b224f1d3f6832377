namespace ME;

public sealed class RotationMEEvent(float t, EntityId runnerId, Player runner, float angle,
    float angularVelocity, float angularAcceleration)
    : MEEvent(t, MEEventType.Run, runner, null)
{
    public EntityId RunnerId { get; } = runnerId;
    public Player Runner { get; } = runner;
    public float Angle { get; } = angle;
    public float AngularVelocity { get; } = angularVelocity;
    public float AngularAcceleration { get; } = angularAcceleration;
}
