/*
 * Marks an official giving a signal, which is ThrowIn until eventToSignal is set.
 */
namespace VisualEngine;

public class RefSignalActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
    : ActionEvent(startTime, ActionEventType.RefSignal, subject, ball)
{
    public RefSignal eventToSignal;
}
