namespace ME;

public sealed class RunScaleMEEvent(float t, EntityId runnerId, Player runner, float scale, float lastUnscaledTime)
    : MEEvent(t, MEEventType.Run, runner, null)
{
    public EntityId RunnerId { get; } = runnerId;
    public Player Runner { get; } = runner;
    public float Scale { get; } = scale;
    public float LastUnscaledTime { get; } = lastUnscaledTime;
}
