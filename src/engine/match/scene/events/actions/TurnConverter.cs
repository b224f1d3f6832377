/*
 * Makes a player's turn towards a given direction, without any ball.
 */
using VisualEngine;

namespace ME;

internal sealed class TurnConverter() : METoAEConverter<TurnMEEvent>(MEEventType.Turn)
{
    protected override ActionEvent Convert(TurnMEEvent e) =>
        new TurnActionEvent(e.StartTime, PlayerOf(e.Subject)) { DirectionToFace = e.DirectionToFace };
}
