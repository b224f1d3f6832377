/*
 * Makes the evasion of a tackle; the person is not required to be a footballer.
 */
using VisualEngine;

namespace ME;

internal sealed class TackleAvoidConverter() : METoAEConverter<TackleAvoidMEEvent>(MEEventType.TackleAvoid)
{
    protected override ActionEvent Convert(TackleAvoidMEEvent e) =>
        new TackleAvoidActionEvent(e.StartTime, SubjectOf(e.Subject), GetBall(e));
}
