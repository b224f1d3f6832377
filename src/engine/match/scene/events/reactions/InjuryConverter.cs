/*
 * Handles Injury events, which are a separate type from the Injured ones.
 */
using VisualEngine;

namespace ME;

internal sealed class InjuryConverter() : METoAEConverter<PlayerInjuredMEEvent>(MEEventType.Injury)
{
    protected override ActionEvent Convert(PlayerInjuredMEEvent e) =>
        new PlayerInjuredActionEvent(e.StartTime, PlayerOf(e.Subject), GetBall(e));
}
