/*
 * Makes the event for a fouled player, with the fouler and the length of the pause that follows.
 */
using VisualEngine;

namespace ME;

internal sealed class FouledConverter() : METoAEConverter<FouledMEEvent>(MEEventType.Fouled)
{
    protected override ActionEvent Convert(FouledMEEvent e) =>
        new FouledActionEvent(e.StartTime, PlayerOf(e.Subject), GetBall(e))
        {
            Fouler = PlayerOf(e.Fouler),
            PauseLength = e.PauseLength,
        };
}
