namespace ME;

public sealed class RunChopTimelineMEEvent(float t, EntityId runnerId, Player runner, float chopLimit, bool applyAtStart)
    : MEEvent(t, MEEventType.Run, runner, null)
{
    public EntityId RunnerId { get; } = runnerId;
    public Player Runner { get; } = runner;
    public float ChopLimit { get; } = chopLimit;
    public bool ApplyAtStart { get; } = applyAtStart;
}
