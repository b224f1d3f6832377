/*
 * Makes a change of the ball's place from the new position alone, without ball data.
 */
using VisualEngine;

namespace ME;

internal sealed class PositionBallConverter() : METoAEConverter<PositionBallMEEvent>(MEEventType.PositionBall)
{
    protected override ActionEvent Convert(PositionBallMEEvent e) =>
        new PositionBallActionEvent(e.StartTime, PlayerOf(e.Subject)) { NewPosition = e.NewPosition };
}
