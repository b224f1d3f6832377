/*
 * Hands over the result's rewards and the battle pass's together, so one listener gets both.
 */
namespace Zavo;

public sealed class PostMatchRewardsEvent(ResultData resultRewards, AfterMatchBattlePassData battlePassRewards) : EventBase
{
    public readonly ResultData ResultRewards = resultRewards;
    public readonly AfterMatchBattlePassData BattlePassRewards = battlePassRewards;
}
