namespace VisualEngine;

public class SignalActionEvent : ActionEvent
{
    public SignalActionEvent(float startTime, ActionEventType eventType, ActionEventSubject? subject, ActionEventBall? ball)
        : base(startTime, eventType, subject, ball) => ShouldInterpretImmediately = true;
}
