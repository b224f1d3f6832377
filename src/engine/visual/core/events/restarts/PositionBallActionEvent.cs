/*
 * Marks the ball being moved to NewPosition, though its own ball is null.
 */
namespace VisualEngine;

public class PositionBallActionEvent(float startTime, ActionEventSubject? subject)
    : ActionEvent(startTime, ActionEventType.PositionBall, subject, null)
{
    public Vector3 NewPosition;
}
