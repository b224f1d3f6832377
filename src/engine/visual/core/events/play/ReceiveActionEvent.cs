/*
 * Marks a ball being received; Control is false unless set.
 */
namespace VisualEngine;

public class ReceiveActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
    : ActionEvent(startTime, ActionEventType.Receive, subject, ball)
{
    public bool Control;
}
