/*
 * Marks a corner; merely building it calls EndSubjectsHold, so build it only when one is really
 * taken.
 */
namespace VisualEngine;

public class CornerActionEvent : ActionEvent
{
    public ActionEventSubject? PassTarget;

    public CornerActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
        : base(startTime, ActionEventType.Corner, subject, ball) => EndSubjectsHold();
}
