/*
 * Scales a runner's timeline, keeping the scale with the last time that is still unscaled.
 */
namespace ME;

public sealed class RunScaleMEEvent(float t, EntityId runnerId, Player runner, float scale, float lastUnscaledTime)
    : RunChangeMEEvent(t, runnerId, runner)
{
    public float Scale { get; } = scale;
    public float LastUnscaledTime { get; } = lastUnscaledTime;
}
