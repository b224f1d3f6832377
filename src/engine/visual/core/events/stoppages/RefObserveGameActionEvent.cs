/*
 * Marks the referee watching play for a while.
 */
namespace VisualEngine;

public class RefObserveGameActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
    : ActionEvent(startTime, ActionEventType.RefObserve, subject, ball)
{
    public float stopLook = -1;

    /// <summary>
    /// Zero is a real time, so only a negative stopLook falls back to the next action's start.
    /// </summary>
    public float GetTimeToEndLook() => stopLook >= 0 ? stopLook : NextActionStart;
}
