/*
 * Gathers the per-player findings of a space-ball decision in one list.
 */
namespace ME;

public class cSpaceBallData
{
    public readonly List<cPlayerSpecificDecisionData> playerData = [];
}
