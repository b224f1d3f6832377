/*
 * Turns a leaderboard place into a reward tier. For a user, the place is the position of his row
 * in the stored list, so that list must be in ranking order.
 */
namespace Zavo;

/// <summary>Which reward a place on the leaderboard brings.</summary>
public static class LeaderBoardsdata
{
    public enum LeaderBoardRewardTier { First, Second, Third, Top10, Top50, Top100, Unranked }

    /// <summary>
    /// The first matching arm wins: 4 gives Top10, 11 gives Top50 and 101 gives Unranked. Places
    /// count from 1.
    /// </summary>
    public static LeaderBoardRewardTier GetRewardsForUsersTier(int position) => position switch
    {
        1 => LeaderBoardRewardTier.First,
        2 => LeaderBoardRewardTier.Second,
        3 => LeaderBoardRewardTier.Third,
        <= 10 => LeaderBoardRewardTier.Top10,
        <= 50 => LeaderBoardRewardTier.Top50,
        <= 100 => LeaderBoardRewardTier.Top100,
        _ => LeaderBoardRewardTier.Unranked,
    };

    public static LeaderBoardRewardTier GetPositionTierForUser(string uid)
    {
        int index = CustomerDataController.Instance.CustomerDataHolder.LeaderBoardsdataList.FindIndex(entry => entry.UID == uid);
        // A missing user has index -1, which must be caught before 1 is added.
        return index < 0 ? LeaderBoardRewardTier.Unranked : GetRewardsForUsersTier(index + 1);
    }
}
