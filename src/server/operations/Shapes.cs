namespace Server;

/// <summary>Shapes that several replies share.</summary>
public static class Shapes
{
    public static object Of(Reward reward, Call call) => Of(reward, call.World, call.Calendar.MinorSeason);

    public static object Of(Reward reward, World world, int season)
    {
        int itemID = (int)reward.Kind;
        return reward.Kind switch
        {
            RewardKind.Cash => new { itemID, FreeCurrencyAmount = reward.Amount },
            RewardKind.Credits => new { itemID, PremiumCurrencyAmount = reward.Amount },
            RewardKind.Pack => new { itemID, PackType = world.Pack(reward.Name)!.ID, PackID = reward.Name },
            RewardKind.Player => new { itemID, world.Special(reward.CardType, season).PlayerID },
            RewardKind.Card => new { itemID, packData = new[] { new Dictionary<int, float> { [(int)reward.CardType] = 1 } } },
            RewardKind.Kit => new { itemID, CosmeticID = reward.Amount, CosmeticType = 0 },
            RewardKind.Value => new { itemID, clubValueRewardAmount = reward.Amount },
            _ => new { itemID, XP = reward.Amount },
        };
    }

    public static object[] Of(IEnumerable<Reward> rewards, Call call) => [.. rewards.Select(reward => Of(reward, call))];
}
