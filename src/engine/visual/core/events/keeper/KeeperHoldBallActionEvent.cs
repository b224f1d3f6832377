/*
 * Marks a keeper holding the ball, adding only the kind to the keeper base.
 */
namespace VisualEngine;

public class KeeperHoldBallActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
    : KeeperActionEventBase(startTime, ActionEventType.KeeperHoldBall, subject, ball);
