namespace ME;

/// <summary>A change to somebody's run, or to how he turns on it.</summary>
public abstract class RunChangeMEEvent(float t, EntityId runnerId, Player runner) : MEEvent(t, MEEventType.Run, runner, null)
{
    public EntityId RunnerId { get; } = runnerId;
    public Player Runner { get; } = runner;
}
