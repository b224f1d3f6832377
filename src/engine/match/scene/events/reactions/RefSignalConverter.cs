/*
 * Makes a referee's signal, whose kind is cast by number between two enums.
 */
using VisualEngine;

namespace ME;

internal sealed class RefSignalConverter() : METoAEConverter<RefSignalMEEvent>(MEEventType.RefSignal)
{
    protected override ActionEvent Convert(RefSignalMEEvent e) =>
        new RefSignalActionEvent(e.StartTime, SubjectOf(e.Subject), GetBall(e)) { eventToSignal = (RefSignal)e.eventToSignal };
}
