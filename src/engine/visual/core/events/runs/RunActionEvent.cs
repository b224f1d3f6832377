/*
 * Marks a run to TargetPosition; unlike a RunnerEvent, it does not ask for immediate
 * interpretation.
 */
namespace VisualEngine;

public class RunActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
    : ActionEvent(startTime, ActionEventType.Run, subject, ball)
{
    public float Urgency = 0.5f;
    public Vector3 TargetPosition;
}
