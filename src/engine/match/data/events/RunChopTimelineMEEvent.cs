/*
 * Carries a limit for chopping a runner's timeline and whether to apply it at the start.
 */
namespace ME;

public sealed class RunChopTimelineMEEvent(float t, EntityId runnerId, Player runner, float chopLimit, bool applyAtStart)
    : RunChangeMEEvent(t, runnerId, runner)
{
    public float ChopLimit { get; } = chopLimit;
    public bool ApplyAtStart { get; } = applyAtStart;
}
