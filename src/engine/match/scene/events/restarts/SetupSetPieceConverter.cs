/*
 * Makes the preparation of a set piece for any person, footballer or not, without a ball.
 */
using VisualEngine;

namespace ME;

internal sealed class SetupSetPieceConverter() : METoAEConverter<SetupPostDeadballSetpieceMEEvent>(MEEventType.SetupSetPiece)
{
    protected override ActionEvent Convert(SetupPostDeadballSetpieceMEEvent e) =>
        new SetupPostDeadballSetpieceActionEvent(e.StartTime, SubjectOf(e.Subject));
}
