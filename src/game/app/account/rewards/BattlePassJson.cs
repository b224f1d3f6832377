/*
 * Wraps the season pass's levels in an object; the list starts empty.
 */
namespace Zavo;

public sealed class BattlePassJson
{
    public List<BattlePassLevel> Rewards = [];
}
