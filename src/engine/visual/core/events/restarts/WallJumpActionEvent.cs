/*
 * Marks a wall jumping; WallPlayers starts empty, so it can be filled at once.
 */
namespace VisualEngine;

public class WallJumpActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
    : ActionEvent(startTime, ActionEventType.WallJump, subject, ball)
{
    public List<ActionEventSubject> WallPlayers = [];
}
