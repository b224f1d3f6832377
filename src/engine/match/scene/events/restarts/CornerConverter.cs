/*
 * Makes a corner kick; a target who is no footballer is left out.
 */
using VisualEngine;

namespace ME;

internal sealed class CornerConverter() : METoAEConverter<CornerMEEvent>(MEEventType.Corner)
{
    protected override ActionEvent Convert(CornerMEEvent e) =>
        new CornerActionEvent(e.StartTime, PlayerOf(e.Subject), GetBall(e)) { PassTarget = PlayerOf(e.PassTarget) };
}
