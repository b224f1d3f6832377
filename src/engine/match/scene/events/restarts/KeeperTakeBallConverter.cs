/*
 * Makes a keeper's taking of the ball, sampling the ball where the event has none.
 */
using VisualEngine;

namespace ME;

internal sealed class KeeperTakeBallConverter() : METoAEConverter<KeeperTakeBallMEEvent>(MEEventType.KeeperTakeBall)
{
    protected override ActionEvent Convert(KeeperTakeBallMEEvent e) =>
        new KeeperTakeBallActionEvent(e.StartTime, PlayerOf(e.Subject), GetBall(e));
}
