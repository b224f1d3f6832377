/*
 * Pairs the medic with the man he examines, who is null until the creator sets him.
 */
namespace VisualEngine;

/// <summary>The subject is the medic.</summary>
public class MedicCheckPlayerActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
    : ActionEvent(startTime, ActionEventType.MedicInjuryCheck, subject, ball)
{
    public ActionEventSubject? playerInjured;
}
