/*
 * Marks a keeper's deflection without physics data; success is copied to deflectedBall and
 * IsNextSave, which do not follow each other later.
 */
namespace VisualEngine;

public class KeeperDeflectBallActionEvent : KeeperActionEventBase
{
    public bool deflectedBall;

    public KeeperDeflectBallActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball, bool success)
        : base(startTime, ActionEventType.KeeperDeflectBall, subject, ball)
    {
        NeedsPhysicsData = false;
        deflectedBall = success;
        ActionResultData.IsNextSave = success;
    }
}
