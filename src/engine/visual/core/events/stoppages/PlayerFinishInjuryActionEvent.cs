/*
 * Marks the end of a player's injury; IsOff is false unless set.
 */
namespace VisualEngine;

public class PlayerFinishInjuryActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
    : ActionEvent(startTime, ActionEventType.InjuryOff, subject, ball)
{
    public bool IsOff;
}
