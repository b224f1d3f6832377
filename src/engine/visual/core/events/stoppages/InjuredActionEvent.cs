namespace VisualEngine;

public class InjuredActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
    : ActionEvent(startTime, ActionEventType.Injured, subject, ball);
