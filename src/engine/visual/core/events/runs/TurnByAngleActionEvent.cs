/*
 * Marks a turn given by an angle, with a target position beside it.
 */
namespace VisualEngine;

public class TurnByAngleActionEvent(float startTime, ActionEventSubject? subject)
    : ActionEvent(startTime, ActionEventType.TurnAngle, subject, null)
{
    public Vector3 targetPos;
    public float angle;
}
