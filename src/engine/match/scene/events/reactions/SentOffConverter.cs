/*
 * Makes a player's sending-off together with the position he is to head for.
 */
using VisualEngine;

namespace ME;

internal sealed class SentOffConverter() : METoAEConverter<SentOffMEEvent>(MEEventType.SentOff)
{
    protected override ActionEvent Convert(SentOffMEEvent e) =>
        new SentOffActionEvent(e.StartTime, PlayerOf(e.Subject), GetBall(e)) { TargetPosition = e.TargetPosition };
}
