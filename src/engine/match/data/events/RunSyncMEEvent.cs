/*
 * Carries a whole Run for a player, taking the runner's id from him.
 */
namespace ME;

public sealed class RunSyncMEEvent(float startTime, Player subject, Run run) : MEEvent(startTime, MEEventType.Run, subject, null)
{
    public Run run = run;
    public EntityId RunnerId = subject.Id;
}
