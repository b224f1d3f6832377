/*
 * Makes a pass to a player; the target is looked up as a subject just as the passer is.
 */
using VisualEngine;

namespace ME;

internal sealed class PassConverter() : METoAEConverter<PassMEEvent>(MEEventType.Pass)
{
    protected override ActionEvent Convert(PassMEEvent e) =>
        new PassActionEvent(e.StartTime, PlayerOf(e.Subject), GetBall(e))
        {
            PassTarget = PlayerOf(e.PassTarget),
            IsSetPiece = e.IsSetPiece,
            SpecialAbilityIndex = e.SpecialAbilityID,
        };
}
