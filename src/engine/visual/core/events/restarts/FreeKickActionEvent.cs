/*
 * Marks a free kick; Wall is null, not empty, until set.
 */
namespace VisualEngine;

public class FreeKickActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
    : ActionEvent(startTime, ActionEventType.FreeKick, subject, ball)
{
    public List<ActionEventSubject>? Wall;
}
