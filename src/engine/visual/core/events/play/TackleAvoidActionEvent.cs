/*
 * Marks a player avoiding a tackle, with a middling Aggressiveness unless set.
 */
namespace VisualEngine;

public class TackleAvoidActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
    : ActionEvent(startTime, ActionEventType.TackleAvoid, subject, ball)
{
    public float Aggressiveness = 0.5f;
}
