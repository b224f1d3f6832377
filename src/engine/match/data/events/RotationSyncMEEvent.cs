/*
 * Carries a whole Rotation for a runner, through the RunChangeMEEvent base.
 */
namespace ME;

public sealed class RotationSyncMEEvent(float t, EntityId runnerId, Player runner, Rotation rot)
    : RunChangeMEEvent(t, runnerId, runner)
{
    public Rotation Rot { get; } = rot;
}
