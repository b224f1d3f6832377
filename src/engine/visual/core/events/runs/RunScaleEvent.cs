/*
 * Carries a Scale for a person's run, with LastUnscaledTime beside it.
 */
namespace VisualEngine;

public class RunScaleEvent(float startTime, ActionEventSubject? subject)
    : RunnerEvent(startTime, subject)
{
    public float Scale;
    public float LastUnscaledTime;
}
