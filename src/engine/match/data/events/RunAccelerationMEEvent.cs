/*
 * Changes a runner's acceleration, keeping the position where it applies and the velocity and
 * acceleration that hold after it.
 */
namespace ME;

public sealed class RunAccelerationMEEvent(float t, EntityId runnerId, Player runner, Vector3 pos, Vector3 vel, Vector3 acc)
    : RunChangeMEEvent(t, runnerId, runner)
{
    public Vector3 PositionAtApplication { get; } = pos;
    public Vector3 VelocityAfterApplication { get; } = vel;
    public Vector3 AccelerationAfterApplication { get; } = acc;
}
