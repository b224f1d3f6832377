/*
 * Marks a reaction to a tackle, with a middling Aggressiveness unless set.
 */
namespace VisualEngine;

public class TackleReactionActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
    : ActionEvent(startTime, ActionEventType.TackleReaction, subject, ball)
{
    public float Aggressiveness = 0.5f;
}
