/*
 * Pairs a physio, copied from the subject, with the injured player, who has to be set after
 * construction.
 */
namespace VisualEngine;

public class PhysioCheckPlayerActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
    : ActionEvent(startTime, ActionEventType.PhysioInjuryCheck, subject, ball)
{
    public ActionEventSubject? physio = subject;
    public ActionEventSubject? playerInjured;
    public bool IsInjury;
}
