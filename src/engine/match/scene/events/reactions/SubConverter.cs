/*
 * Makes a substitution from the leaving player, the time he leaves the pitch, and the joining
 * player with his angle.
 */
using VisualEngine;

namespace ME;

internal sealed class SubConverter() : METoAEConverter<SubMEEvent>(MEEventType.Sub)
{
    protected override ActionEvent Convert(SubMEEvent e) =>
        new SubActionEvent(e.StartTime, PlayerOf(e.Subject), GetBall(e), e.PlayerLeavePitchTime)
        {
            JoiningSubject = PlayerOf(e.JoiningSubject),
            AngleForPlayerOn = e.AngleForPlayerOn,
        };
}
