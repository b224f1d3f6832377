/*
 * Marks the preparation of a set piece, with a subject but no ball.
 */
namespace VisualEngine;

public class SetupPostDeadballSetpieceActionEvent(float startTime, ActionEventSubject? subject)
    : ActionEvent(startTime, ActionEventType.SetupSetPiece, subject, null);
