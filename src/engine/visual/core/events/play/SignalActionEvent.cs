namespace VisualEngine;

/// <summary>Something that he shows with his upper body while he runs on.</summary>
public class SignalActionEvent : ActionEvent
{
    public const string Pointing = "Pointing Where to play ball", GettingLow = "Getting low to tackle";
    public const string ReachingRight = "Reaching for the ball to the right", ReachingLeft = "Reaching for the ball to the left";

    public string ClipName = Pointing;

    public SignalActionEvent(float startTime, ActionEventType eventType, ActionEventSubject? subject, ActionEventBall? ball)
        : base(startTime, eventType, subject, ball) => ShouldInterpretImmediately = true;
}
