/*
 * Marks a player getting up; an unset Speed means Injured, the zero value.
 */
namespace VisualEngine;

public class GetUpActionEvent(float startTime, ActionEventSubject? subject)
    : ActionEvent(startTime, ActionEventType.GetUp, subject, null)
{
    public GetUpType Speed;
}
