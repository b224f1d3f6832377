/*
 * Marks a subject standing idle and asks to be interpreted immediately; TrackBall starts false.
 */
namespace VisualEngine;

public class IdleActionEvent : ActionEvent
{
    public bool TrackBall;

    public IdleActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
        : base(startTime, ActionEventType.Idle, subject, ball) => ShouldInterpretImmediately = true;
}
