/*
 * Marks a player bringing the ball under control, adding only the kind.
 */
namespace VisualEngine;

public class ControlActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
    : ActionEvent(startTime, ActionEventType.Control, subject, ball);
