/*
 * Makes the end of a player's injury and hands on the engine's IsOff flag.
 */
using VisualEngine;

namespace ME;

internal sealed class InjuryOffConverter() : METoAEConverter<PlayerFinishInjuryMEEvent>(MEEventType.InjuryOff)
{
    protected override ActionEvent Convert(PlayerFinishInjuryMEEvent e) =>
        new PlayerFinishInjuryActionEvent(e.StartTime, PlayerOf(e.Subject), GetBall(e)) { IsOff = e.IsOff };
}
