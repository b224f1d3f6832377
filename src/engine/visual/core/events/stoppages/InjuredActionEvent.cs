/*
 * Marks an injury as an IFoul; Fouler stays null when nobody caused it.
 */
namespace VisualEngine;

public class InjuredActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
    : ActionEvent(startTime, ActionEventType.Injured, subject, ball), IFoul
{
    public ActionEventSubject? Fouler { get; set; }
    public bool IsPushed { get; set; }
}
