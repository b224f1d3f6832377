/*
 * Marks a goal kick; merely building it calls EndSubjectsHold, so the ball leaves the subject's
 * hand.
 */
namespace VisualEngine;

public class GoalKickActionEvent : ActionEvent
{
    public Vector3 TargetPosition;

    public GoalKickActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
        : base(startTime, ActionEventType.GoalKick, subject, ball) => EndSubjectsHold();
}
