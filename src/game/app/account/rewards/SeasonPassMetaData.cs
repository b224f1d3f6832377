/*
 * Holds the season pass levels and the overflow levels; both may be null.
 */
namespace Zavo;

public sealed class SeasonPassMetaData
{
    public List<BattlePassLevel>? BattlePassRewards, OverflowRewards;
}
