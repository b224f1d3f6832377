/*
 * Marks a keeper's kick; targetPosition stays zero until the creator sets it.
 */
namespace VisualEngine;

public class KeeperKickBallActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
    : KeeperActionEventBase(startTime, ActionEventType.KeeperKick, subject, ball)
{
    public Vector3 targetPosition;
}
