namespace Server;

/// <summary>The lists of rewards.json.</summary>
public sealed record Rewards(
    Reward Match, Reward[] DailyLogin, Reward[][] Leaderboard, Reward[] Ladder, Rewards.SeasonEndTier[] SeasonEnd)
{
    public sealed record SeasonEndTier(string Name, long ClubValue, string Pack, int Cash);
}
