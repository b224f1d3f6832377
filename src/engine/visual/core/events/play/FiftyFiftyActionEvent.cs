/*
 * Marks one player's part in a contested ball; player is copied from the subject and does not
 * follow it.
 */
using ME;

namespace VisualEngine;

public class FiftyFiftyActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
    : ActionEvent(startTime, ActionEventType.FiftyFifty, subject, ball)
{
    public ActionEventSubject? player = subject;
    public FiftyFiftyAction action;
    public bool IsWinner;
}
