/*
 * Makes a goal kick aimed at a position, not at a player.
 */
using VisualEngine;

namespace ME;

internal sealed class GoalKickConverter() : METoAEConverter<GoalKickMEEvent>(MEEventType.GoalKick)
{
    protected override ActionEvent Convert(GoalKickMEEvent e) =>
        new GoalKickActionEvent(e.StartTime, PlayerOf(e.Subject), GetBall(e)) { TargetPosition = e.TargetPosition };
}
