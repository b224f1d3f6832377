/*
 * Makes a keeper's smothering of the ball; if the event has no ball, one is sampled.
 */
using VisualEngine;

namespace ME;

internal sealed class KeeperSmotherBallConverter() : METoAEConverter<KeeperSmotherBallMEEvent>(MEEventType.KeeperSmotherBall)
{
    protected override ActionEvent Convert(KeeperSmotherBallMEEvent e) =>
        new KeeperSmotherBallActionEvent(e.StartTime, PlayerOf(e.Subject), GetBall(e));
}
