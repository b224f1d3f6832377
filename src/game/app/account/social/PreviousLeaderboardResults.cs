/*
 * Keeps a past leaderboard place, its rewards and whether they were claimed.
 */
namespace Zavo;

public sealed class PreviousLeaderboardResults
{
    public int Position;
    public bool Claimed;
    public List<RewardItem> Rewards = [];
}
