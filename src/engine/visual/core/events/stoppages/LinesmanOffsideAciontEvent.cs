/*
 * Marks the linesman showing offside, with a subject but no ball.
 */
namespace VisualEngine;

public class LinesmanOffsideAciontEvent(float startTime, ActionEventSubject? subject)
    : ActionEvent(startTime, ActionEventType.LinesmanOffside, subject, null);
