/*
 * Makes a player's feint, with the event's own ball or a sampled one.
 */
using VisualEngine;

namespace ME;

internal sealed class FeintConverter() : METoAEConverter<FeintMEEvent>(MEEventType.Feint)
{
    protected override ActionEvent Convert(FeintMEEvent e) => new FeintActionEvent(e.StartTime, PlayerOf(e.Subject), GetBall(e));
}
