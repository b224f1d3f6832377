/*
 * Makes an idle event without a ball, for any person, footballer or not.
 */
using VisualEngine;

namespace ME;

internal sealed class IdleConverter() : METoAEConverter<IdleMEEvent>(MEEventType.Idle)
{
    protected override ActionEvent Convert(IdleMEEvent e) => new IdleActionEvent(e.StartTime, SubjectOf(e.Subject), null);
}
