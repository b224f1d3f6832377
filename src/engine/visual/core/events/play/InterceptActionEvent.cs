/*
 * Marks an interception, which counts as failed and has no second subject until set.
 */
namespace VisualEngine;

public class InterceptActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
    : ActionEvent(startTime, ActionEventType.Intercept, subject, ball)
{
    public ActionEventSubject? SecondarySubject;
    public bool Success;
}
