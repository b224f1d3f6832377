namespace VisualEngine;

public class FallOverActionEvent(float startTime, ActionEventSubject? subject)
    : ActionEvent(startTime, ActionEventType.FallOver, subject, null)
{
    public const string Forwards = "Brought down forwards", Backwards = "Brought down backwards", Pushing = "Pushing a man over";

    public bool PostHeader;
    public SeverityType Severity;
    public float PauseLength;
    public ActionEventSubject? Fouler;
    public bool IsPushed;
}
