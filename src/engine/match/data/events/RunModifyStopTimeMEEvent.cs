/*
 * Changes a run's stop time; it derives from MEEvent directly and so declares the runner and his
 * id itself.
 */
namespace ME;

public sealed class RunModifyStopTimeMEEvent(float t, EntityId runnerId, Player runner, float stop)
    : MEEvent(t, MEEventType.Run, runner, null)
{
    public EntityId RunnerId { get; } = runnerId;
    public Player Runner { get; } = runner;
    public float Stop { get; } = stop;
}
