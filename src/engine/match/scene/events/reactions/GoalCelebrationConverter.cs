/*
 * Makes a scorer's or other player's celebration and hands on whether it is a background one.
 */
using VisualEngine;

namespace ME;

internal sealed class GoalCelebrationConverter() : METoAEConverter<GoalCelebrationMEEvent>(MEEventType.GoalCelebration)
{
    protected override ActionEvent Convert(GoalCelebrationMEEvent e) =>
        new GoalCelebrationActionEvent(e.StartTime, PlayerOf(e.Subject), GetBall(e)) { IsBackground = e.IsBackground };
}
