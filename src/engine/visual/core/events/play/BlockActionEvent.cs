/*
 * Marks a block whose kind comes from the caller, so it need not be Block.
 */
namespace VisualEngine;

public class BlockActionEvent(float startTime, ActionEventType eventType, ActionEventSubject? subject, ActionEventBall? ball)
    : ActionEvent(startTime, eventType, subject, ball)
{
    public bool IsOnTheRun;
}
