/*
 * Carries a new Stop for a person's run, as a RunnerEvent.
 */
namespace VisualEngine;

public class RunModifyStopTimeEvent(float startTime, ActionEventSubject? subject)
    : RunnerEvent(startTime, subject)
{
    public float Stop;
}
