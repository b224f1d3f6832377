/*
 * Marks the ball being put down at Placement; merely building it calls EndSubjectsHold for the
 * subject.
 */
namespace VisualEngine;

public class PlaceBallActionEvent : ActionEvent
{
    public Vector3 Placement;

    public PlaceBallActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
        : base(startTime, ActionEventType.PlaceBall, subject, ball) => EndSubjectsHold();
}
