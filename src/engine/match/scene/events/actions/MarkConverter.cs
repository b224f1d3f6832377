/*
 * Makes a marking event whose ball is sampled even if the event carries its own.
 */
using VisualEngine;

namespace ME;

internal sealed class MarkConverter() : METoAEConverter<MarkMEEvent>(MEEventType.Mark)
{
    protected override ActionEvent Convert(MarkMEEvent e) =>
        new MarkActionEvent(e.StartTime, PlayerOf(e.Subject), SampleBall(e)) { Mark = PlayerOf(e.Mark) };
}
