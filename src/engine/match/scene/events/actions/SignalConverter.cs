/*
 * Is registered for Point events but builds a Signal event, without a ball.
 */
using VisualEngine;

namespace ME;

internal sealed class SignalConverter() : METoAEConverter<SignalMEEvent>(MEEventType.Point)
{
    protected override ActionEvent Convert(SignalMEEvent e) =>
        new SignalActionEvent(e.StartTime, ActionEventType.Signal, PlayerOf(e.Subject), null);
}
