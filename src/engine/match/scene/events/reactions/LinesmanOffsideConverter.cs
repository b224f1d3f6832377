/*
 * Makes an offside event without a ball, through SubjectOf because PlayerOf would reject an
 * official.
 */
using VisualEngine;

namespace ME;

internal sealed class LinesmanOffsideConverter() : METoAEConverter<LinesmanOffsideMEEvent>(MEEventType.LinesmanOffside)
{
    protected override ActionEvent Convert(LinesmanOffsideMEEvent e) =>
        new LinesmanOffsideAciontEvent(e.StartTime, SubjectOf(e.Subject));
}
