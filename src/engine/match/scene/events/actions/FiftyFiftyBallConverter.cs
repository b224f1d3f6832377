/*
 * Takes the contestant from e.player, whereas sampling a missing ball goes through the event's
 * Subject.
 */
using VisualEngine;

namespace ME;

internal sealed class FiftyFiftyBallConverter() : METoAEConverter<FiftyFiftyMEEvent>(MEEventType.FiftyFifty)
{
    protected override ActionEvent Convert(FiftyFiftyMEEvent e) =>
        new FiftyFiftyActionEvent(e.StartTime, PlayerOf(e.player), GetBall(e)) { IsWinner = e.IsWinner, action = e.action };
}
