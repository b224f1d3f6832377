/*
 * Marks a goal celebration, taken as a foreground one unless IsBackground is set.
 */
namespace VisualEngine;

public class GoalCelebrationActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
    : ActionEvent(startTime, ActionEventType.GoalCelebration, subject, ball)
{
    public bool IsBackground;
}
