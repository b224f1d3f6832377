/*
 * Marks the referee's reaction to a player; left unset, it is a warning with no target.
 */
namespace VisualEngine;

public class RefereeActionEvent(float startTime, ActionEventSubject? subject)
    : ActionEvent(startTime, ActionEventType.RefereeReaction, subject, null)
{
    public ActionEventSubject? PlayerTarget;
    public RefereeActionType RefereeReactionType;
}
