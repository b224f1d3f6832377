/*
 * Makes a player's placing of the ball, and hands on the placement unchanged.
 */
using VisualEngine;

namespace ME;

internal sealed class PlaceBallConverter() : METoAEConverter<PlaceBallMEEvent>(MEEventType.PlaceBall)
{
    protected override ActionEvent Convert(PlaceBallMEEvent e) =>
        new PlaceBallActionEvent(e.StartTime, PlayerOf(e.Subject), GetBall(e)) { Placement = e.Placement };
}
