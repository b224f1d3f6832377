/*
 * Marks a sending-off, with the place he heads for and a middling Fairness.
 */
namespace VisualEngine;

public class SentOffActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
    : ActionEvent(startTime, ActionEventType.SentOff, subject, ball)
{
    public Vector3 TargetPosition;
    public float Fairness = 0.5f;
}
