/*
 * Marks an injury without a fouler, whom only InjuredActionEvent can name.
 */
namespace VisualEngine;

public class PlayerInjuredActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
    : ActionEvent(startTime, ActionEventType.Injury, subject, ball);
