/*
 * Carries the Stop value for a person's rotation, as a RunnerEvent.
 */
namespace VisualEngine;

public class RotationStopActionEvent(float startTime, ActionEventSubject? subject)
    : RunnerEvent(startTime, subject)
{
    public float Stop;
}
