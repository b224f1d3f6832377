namespace Server;

/// <summary>The lists of rewards.json.</summary>
public sealed record Rewards(
    Reward Match, Reward[] DailyLogin, Reward[][] Leaderboard, Rewards.LadderStep[] Ladder, Reward[] Overflow,
    Rewards.SeasonEndTier[] SeasonEnd)
{
    /// <summary>A step with a price is sold as a product.</summary>
    public sealed record LadderStep(Reward Reward, int? Credits);

    /// <summary>Each pick offers a few cards of its colour, of which the player keeps one.</summary>
    public sealed record SeasonEndTier(string Name, long ClubValue, string Pack, int Cash, CardType[] Picks);
}
