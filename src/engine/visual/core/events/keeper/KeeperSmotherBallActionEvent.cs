/*
 * Marks a keeper smothering the ball, and turns NeedsPhysicsData off once the base constructor has
 * run.
 */
namespace VisualEngine;

public class KeeperSmotherBallActionEvent : KeeperActionEventBase
{
    public KeeperSmotherBallActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
        : base(startTime, ActionEventType.KeeperSmotherBall, subject, ball) => NeedsPhysicsData = false;
}
