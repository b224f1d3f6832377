/*
 * Makes a player's ball control with its duration; a ball the event lacks is sampled.
 */
using VisualEngine;

namespace ME;

internal sealed class ControlConverter() : METoAEConverter<ControlMEEvent>(MEEventType.Control)
{
    protected override ActionEvent Convert(ControlMEEvent e) =>
        new ControlActionEvent(e.StartTime, PlayerOf(e.Subject), GetBall(e)) { Duration = e.Duration };
}
