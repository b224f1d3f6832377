using Zavo;

public sealed class DailyLoginRewardsData : Component
{
    public List<RewardItem> DailyLoginRewardsList = [];
}
