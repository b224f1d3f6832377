namespace VisualEngine;

/// <summary>Carries a word of the engine, such as "GOAL", and moves nobody.</summary>
public class ContextActionEvent : ActionEvent
{
    public string Context = "";

    public ContextActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
        : base(startTime, ActionEventType.Context, subject, ball) => NeedsPhysicsData = false;
}
