namespace ME;

/// <summary>What the player on the ball has decided to do: one step per engine state.</summary>
public class cPlan(subPlan intent)
{
    public subPlan intent = intent;
    public List<cAction> actions = [];
    public string debugSelectedAction = "";
    public bool IsInputResult;

    public cAction? findFirstActionOfType(cAction.Type type)
    {
        foreach (cAction action in actions)
        {
            if (action.type == type)
                return action;
        }
        return null;
    }

    public cAction? findLastActionOfType(cAction.Type type)
    {
        for (int i = actions.Count - 1; i >= 0; i--)
        {
            if (actions[i].type == type)
                return actions[i];
        }
        return null;
    }

    /// <summary>The last step that sends the ball towards a team-mate.</summary>
    public cAction? findLastPlayerTargettingAction()
    {
        for (int i = actions.Count - 1; i >= 0; i--)
        {
            if (actions[i].type is cAction.Type.PASS or cAction.Type.LONG_BALL or cAction.Type.SPACE_BALL)
                return actions[i];
        }
        return null;
    }

    public cPlayer? getReciever() => (findLastActionOfType(cAction.Type.TURN) as cActionTurn)?.turnInfo.receiver;
}
