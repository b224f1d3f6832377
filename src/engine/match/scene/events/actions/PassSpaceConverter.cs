/*
 * Makes a pass into space, whose target is handed over as it stands and not looked up as a player.
 */
using VisualEngine;

namespace ME;

internal sealed class PassSpaceConverter() : METoAEConverter<PassSpaceMEEvent>(MEEventType.PassSpace)
{
    protected override ActionEvent Convert(PassSpaceMEEvent e) =>
        new PassSpaceActionEvent(e.StartTime, PlayerOf(e.Subject), GetBall(e))
        {
            PassTarget = e.PassTarget,
            IsSetPiece = e.IsSetPiece,
            SpecialAbilityIndex = e.SpecialAbilityID,
        };
}
