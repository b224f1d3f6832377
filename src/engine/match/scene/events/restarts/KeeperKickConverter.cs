/*
 * Makes a keeper's kick, with its target position handed over as it stands.
 */
using VisualEngine;

namespace ME;

internal sealed class KeeperKickConverter() : METoAEConverter<KeeperKickBallMEEvent>(MEEventType.KeeperKick)
{
    protected override ActionEvent Convert(KeeperKickBallMEEvent e) =>
        new KeeperKickBallActionEvent(e.StartTime, PlayerOf(e.Subject), GetBall(e)) { targetPosition = e.targetPosition };
}
