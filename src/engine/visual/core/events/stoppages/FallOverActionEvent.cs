/*
 * Marks a subject falling, and shows it to others as an IFoul.
 */
namespace VisualEngine;

public class FallOverActionEvent(float startTime, ActionEventSubject? subject)
    : ActionEvent(startTime, ActionEventType.FallOver, subject, null), IFoul
{
    public const string Forwards = "Brought down forwards", Backwards = "Brought down backwards", Pushing = "Pushing a man over",
        Hurt = "Brought down and hurt";

    public bool PostHeader;
    public SeverityType Severity;
    public float PauseLength;
    /// <summary>
    /// Set after construction; left null, it says that he fell by himself. Severity likewise starts
    /// as LightSeverity, the zero value.
    /// </summary>
    public ActionEventSubject? Fouler { get; set; }
    public bool IsPushed { get; set; }
}
