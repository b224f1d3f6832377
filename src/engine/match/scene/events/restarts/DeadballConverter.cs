/*
 * Makes a dead-ball event from its start time alone, with nobody attached.
 */
using VisualEngine;

namespace ME;

internal sealed class DeadballConverter() : METoAEConverter<DeadballMEEvent>(MEEventType.Deadball)
{
    protected override ActionEvent Convert(DeadballMEEvent e) => new DeadballActionEvent(e.StartTime);
}
