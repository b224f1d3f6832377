/*
 * Makes a turn without a ball, handing over both the angle and the point to face.
 */
using VisualEngine;

namespace ME;

internal sealed class TurnByAngleConverter() : METoAEConverter<TurnByAngleMEEvent>(MEEventType.TurnAngle)
{
    protected override ActionEvent Convert(TurnByAngleMEEvent e) =>
        new TurnByAngleActionEvent(e.StartTime, PlayerOf(e.Subject)) { angle = e.angle, targetPos = e.pointFacing };
}
