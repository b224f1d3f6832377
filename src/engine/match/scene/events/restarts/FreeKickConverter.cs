/*
 * Makes a free kick from just its time, taker and ball.
 */
using VisualEngine;

namespace ME;

internal sealed class FreeKickConverter() : METoAEConverter<FreeKickMEEvent>(MEEventType.FreeKick)
{
    protected override ActionEvent Convert(FreeKickMEEvent e) =>
        new FreeKickActionEvent(e.StartTime, PlayerOf(e.Subject), GetBall(e));
}
