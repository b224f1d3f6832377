/*
 * Makes the event for a player hurt, perhaps by a push; without a fouler that field stays null.
 */
using VisualEngine;

namespace ME;

internal sealed class InjuredConverter() : METoAEConverter<InjuredMEEvent>(MEEventType.Injured)
{
    protected override ActionEvent Convert(InjuredMEEvent e) =>
        new InjuredActionEvent(e.StartTime, PlayerOf(e.Subject), GetBall(e))
        {
            Fouler = e.Fouler == null ? null : PlayerOf(e.Fouler),
            IsPushed = e.IsPushed,
        };
}
