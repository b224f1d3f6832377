/*
 * Makes a player's reception of the ball and hands on the engine's control value unchanged.
 */
using VisualEngine;

namespace ME;

internal sealed class ReceiveConverter() : METoAEConverter<ReceiveMEEvent>(MEEventType.Receive)
{
    protected override ActionEvent Convert(ReceiveMEEvent e) =>
        new ReceiveActionEvent(e.StartTime, PlayerOf(e.Subject), GetBall(e)) { Control = e.Control };
}
