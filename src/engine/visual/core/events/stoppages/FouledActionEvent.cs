/*
 * Marks a foul on the subject; it names a Fouler but is no IFoul, so a test for that interface
 * misses it.
 */
namespace VisualEngine;

public class FouledActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
    : ActionEvent(startTime, ActionEventType.Fouled, subject, ball)
{
    public float Severity = 0.5f;
    public bool Intentional;
    public ActionEventSubject? Fouler;
    public float PauseLength;
}
