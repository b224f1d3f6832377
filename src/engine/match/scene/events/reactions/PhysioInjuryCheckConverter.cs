/*
 * Makes a physio's check of a footballer, the physio being looked up as any person, and keeps the
 * injury flag.
 */
using VisualEngine;

namespace ME;

internal sealed class PhysioInjuryCheckConverter() : METoAEConverter<PhysioCheckPlayerMEEvent>(MEEventType.PhysioInjuryCheck)
{
    protected override ActionEvent Convert(PhysioCheckPlayerMEEvent e) =>
        new PhysioCheckPlayerActionEvent(e.StartTime, SubjectOf(e.Subject), GetBall(e))
        {
            playerInjured = PlayerOf(e.playerInjured),
            IsInjury = e.IsInjury,
        };
}
