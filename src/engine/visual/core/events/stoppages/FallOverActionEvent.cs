namespace VisualEngine;

public class FallOverActionEvent(float startTime, ActionEventSubject? subject)
    : ActionEvent(startTime, ActionEventType.FallOver, subject, null)
{
    public bool PostHeader;
    public SeverityType Severity;
    public float PauseLength;
}
