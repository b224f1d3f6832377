/*
 * Carries a stop value for a runner's rotation, through the RunChangeMEEvent base.
 */
namespace ME;

public sealed class RotationStopMEEvent(float t, EntityId runnerId, Player runner, float stop)
    : RunChangeMEEvent(t, runnerId, runner)
{
    public float Stop { get; } = stop;
}
