/*
 * Makes the keeper's holding of the ball, with the event's ball or a sampled one.
 */
using VisualEngine;

namespace ME;

internal sealed class KeeperHoldBallConverter() : METoAEConverter<KeeperHoldBallMEEvent>(MEEventType.KeeperHoldBall)
{
    protected override ActionEvent Convert(KeeperHoldBallMEEvent e) =>
        new KeeperHoldBallActionEvent(e.StartTime, PlayerOf(e.Subject), GetBall(e));
}
