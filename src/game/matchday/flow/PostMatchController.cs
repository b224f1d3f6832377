namespace Zavo;

/// <summary>What a finished match brought, until its pages have shown it.</summary>
public sealed class PostMatchController
{
    public PostMatchRewardsData Rewards { get; } = new();

    public void SetBattlePassReward(AfterMatchBattlePassData data) => Rewards.BattlePassRewards = data;
}
