/*
 * Makes a context event whose text is empty, not null, when the engine gives none.
 */
using VisualEngine;

namespace ME;

internal sealed class ContextConverter() : METoAEConverter<ContextMEEvent>(MEEventType.Context)
{
    protected override ActionEvent Convert(ContextMEEvent e) =>
        new ContextActionEvent(e.StartTime, PlayerOf(e.Subject), GetBall(e)) { Context = e.Context ?? "" };
}
