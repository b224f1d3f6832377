/*
 * Gives keeper events a result object of their own, so that flags can be set without a null check.
 */
namespace VisualEngine;

public abstract class KeeperActionEventBase(
    float startTime, ActionEventType eventType, ActionEventSubject? subject, ActionEventBall? ball)
    : ActionEvent(startTime, eventType, subject, ball)
{
    public KeeperResultData ActionResultData = new();
}
