/*
 * Makes a keeper's deflection with two balls: the one that reaches him and the deflected one.
 */
using VisualEngine;

namespace ME;

internal sealed class KeeperDeflectBallConverter() : METoAEConverter<KeeperDeflectBallMEEvent>(MEEventType.KeeperDeflectBall)
{
    protected override ActionEvent Convert(KeeperDeflectBallMEEvent e) =>
        new KeeperDeflectBallActionEvent(e.StartTime, PlayerOf(e.Subject), GetBall(e), e.deflectedBall);
}
