namespace ME;

public sealed class RotationSyncMEEvent(float t, EntityId runnerId, Player runner, Rotation rot)
    : MEEvent(t, MEEventType.Run, runner, null)
{
    public EntityId RunnerId { get; } = runnerId;
    public Player Runner { get; } = runner;
    public Rotation Rot { get; } = rot;
}
