/*
 * Marks the ball going dead, with neither subject nor ball.
 */
namespace VisualEngine;

public class DeadballActionEvent(float startTime) : ActionEvent(startTime, ActionEventType.Deadball, null, null);
