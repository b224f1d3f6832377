/*
 * Makes a player's fall without a ball; the severity is cast by number, so both enums must agree.
 * A fall without a fouler leaves that field null.
 */
using VisualEngine;

namespace ME;

internal sealed class FallOverConverter() : METoAEConverter<FallOverMEEvent>(MEEventType.FallOver)
{
    protected override ActionEvent Convert(FallOverMEEvent e) =>
        new FallOverActionEvent(e.StartTime, PlayerOf(e.Subject))
        {
            Severity = (SeverityType)e.Severity,
            PauseLength = e.PauseLength,
            PostHeader = e.PostHeader,
            Fouler = e.Fouler == null ? null : PlayerOf(e.Fouler),
            IsPushed = e.IsPushed,
        };
}
