/*
 * Links a pass or shot to the event that receives it, null when none is set.
 */
namespace VisualEngine;

public abstract class KickActionEvent(
    float startTime, ActionEventType eventType, ActionEventSubject? subject, ActionEventBall? ball)
    : ActionEvent(startTime, eventType, subject, ball)
{
    public ReceiveActionEvent? ReceiveEvent;
}
