/*
 * Marks a feint by the subject, adding only the kind.
 */
namespace VisualEngine;

public class FeintActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
    : ActionEvent(startTime, ActionEventType.Feint, subject, ball);
