/*
 * Bundles the match result's rewards with the season pass's; either may be null, so readers must
 * check each one.
 */
namespace Zavo;

public sealed class PostMatchRewardsData
{
    public ResultData? ResultRewards;
    public AfterMatchBattlePassData? BattlePassRewards;

    public PostMatchRewardsData() { }

    public PostMatchRewardsData(ResultData? resultRewards, AfterMatchBattlePassData? battlePassRewards) =>
        (ResultRewards, BattlePassRewards) = (resultRewards, battlePassRewards);
}
