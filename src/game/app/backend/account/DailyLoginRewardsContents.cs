/*
 * Holds the first week's login rewards; the list starts empty, and single entries may be null.
 */
namespace Zavo;

public sealed class DailyLoginRewardsContents
{
    public List<RewardItem?> FirstWeekRewards { get; set; } = [];
}
