/*
 * Marks a keeper taking the ball, and turns NeedsPhysicsData off once the base constructor has
 * run.
 */
namespace VisualEngine;

public class KeeperTakeBallActionEvent : KeeperActionEventBase
{
    public KeeperTakeBallActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
        : base(startTime, ActionEventType.KeeperTakeBall, subject, ball) => NeedsPhysicsData = false;
}
