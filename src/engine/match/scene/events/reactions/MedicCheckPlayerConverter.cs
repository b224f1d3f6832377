/*
 * Makes a medic's check: he is looked up as any person, the injured one as a footballer.
 */
using VisualEngine;

namespace ME;

internal sealed class MedicCheckPlayerConverter() : METoAEConverter<MedicCheckPlayerMEEvent>(MEEventType.MedicInjuryCheck)
{
    protected override ActionEvent Convert(MedicCheckPlayerMEEvent e) =>
        new MedicCheckPlayerActionEvent(e.StartTime, SubjectOf(e.Subject), GetBall(e))
        {
            playerInjured = PlayerOf(e.playerInjured),
        };
}
