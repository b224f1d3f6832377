/*
 * Marks a turn given by direction, where TurnByAngleActionEvent gives an angle.
 */
namespace VisualEngine;

public class TurnActionEvent(float startTime, ActionEventSubject? subject)
    : ActionEvent(startTime, ActionEventType.Turn, subject, null)
{
    public Vector3 DirectionToFace;
}
