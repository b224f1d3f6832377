/*
 * Collects a player's timed actions and tells whether one of a given kind covers a moment.
 */
namespace ME;

public class cPlayerActions
{
    public bool hasActions;
    public List<cPlayerAction>? actions;

    public void AddAction(playerAction action, float start, float end)
    {
        actions ??= [];
        actions.Add(new cPlayerAction(action, start, end));
        hasActions = true;
    }

    public bool IsPerformingAction(playerAction action, float interval)
    {
        // The flag is tested first because the list is null until the first AddAction. Both ends
        // count: an action from 2 to 3 covers 2 and 3.
        return hasActions && actions!.Exists(a => a.actionType == action && a.actionStart <= interval && interval <= a.actionEnd);
    }
}
