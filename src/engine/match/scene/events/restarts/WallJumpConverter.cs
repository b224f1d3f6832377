/*
 * Makes a wall's jump with its players in their given order; a missing list becomes an empty one.
 */
using VisualEngine;

namespace ME;

internal sealed class WallJumpConverter() : METoAEConverter<WallJumpMEEvent>(MEEventType.WallJump)
{
    protected override ActionEvent Convert(WallJumpMEEvent e) =>
        new WallJumpActionEvent(e.StartTime, PlayerOf(e.Subject), GetBall(e))
        {
            WallPlayers = [.. (e.WallPlayers ?? []).Select(static man => PlayerOf(man)!)],
        };
}
