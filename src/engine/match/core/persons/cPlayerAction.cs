/*
 * Holds one action and its time span, all fixed at construction.
 */
namespace ME;

public class cPlayerAction(playerAction actionType, float actionStart, float actionEnd)
{
    public readonly playerAction actionType = actionType;
    public readonly float actionStart = actionStart;
    public readonly float actionEnd = actionEnd;
}
