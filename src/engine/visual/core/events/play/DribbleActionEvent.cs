/*
 * Marks a dribble; the flags for taking control and turning start false.
 */
namespace VisualEngine;

public class DribbleActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
    : ActionEvent(startTime, ActionEventType.Dribble, subject, ball)
{
    public bool IsTakingControl;
    public bool IsTurn;
}
