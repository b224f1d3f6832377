/*
 * Marks one player marking another, whom Mark names once it is set.
 */
namespace VisualEngine;

public class MarkActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
    : ActionEvent(startTime, ActionEventType.Mark, subject, ball)
{
    public float Aggressiveness = 0.5f;
    public ActionEventSubject? Mark;
}
