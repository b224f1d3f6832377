/*
 * Makes a shot with its power, end time, target and outcome, after writing the shooter's skill to
 * his subject.
 */
using VisualEngine;

namespace ME;

internal sealed class ShotConverter() : METoAEConverter<ShotMEEvent>(MEEventType.Shot)
{
    protected override ActionEvent Convert(ShotMEEvent e)
    {
        // The subject has to be a footballer with a visual subject, since his properties are
        // written before the event exists.
        ActionEventSubject shooter = PlayerOf(e.Subject)!;
        // The subject is shared, so all his later events see this skill.
        shooter.Properties.ShotSkill = e.ShootingAttribute;
        return new ShotActionEvent(e.StartTime, shooter, GetBall(e), e.ShotPower, e.ShotEndTime)
        {
            TargetPosition = e.TargetPosition,
            Goal = e.Goal,
            IsSetPiece = e.IsSetPiece,
            ShotIntercepted = e.ShotIntercepted,
            SpecialAbilityIndex = e.SpecialAbilityID,
        };
    }
}
