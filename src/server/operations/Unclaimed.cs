using Newtonsoft.Json.Linq;

namespace Server;

/// <summary>What was earned in a season and never claimed. It comes by itself when that ends, and the recap names it.</summary>
public static class Unclaimed
{
    /// <summary>Returns it as the client shows it: packs are still closed, and of a card it is known who came.</summary>
    public static object[] HandOut(Call call)
    {
        var haul = new Haul(call);
        List<Reward> rewards = [];
        List<object> players = [];
        foreach (Reward earned in (Reward[])[.. Objectives.Waiting(call), .. SeasonPass.TakeWaiting(call)])
        {
            Reward reward = haul.InPlaceOf(earned);
            if (reward.Kind is not (RewardKind.Card or RewardKind.Player))
            {
                Put(call, haul, reward);
                rewards.Add(reward);
                continue;
            }
            Footballer player = reward.Kind == RewardKind.Card
                ? call.World.Draw(reward.CardType, call.Account.Cards.ContainsKey)
                : call.World.Special(reward.CardType, call.Account.SeasonNumber);
            haul.Add(player);
            players.Add(new { itemID = (int)RewardKind.Player, player.PlayerID });
        }
        return [.. rewards.GroupBy(Sort).Select(same => Shown(call, [.. same])), .. players];
    }

    /// <summary>Nobody is there to watch a pack being opened.</summary>
    public static void Put(Call call, Haul haul, Reward reward)
    {
        if (reward.Kind == RewardKind.Pack)
            Packs.AddUnopened(call, reward, "Match");
        else
            haul.Give(reward);
    }

    /// <summary>A kit's amount is its number, so two of them are no sum.</summary>
    private static object Sort(Reward reward) =>
        (reward.Kind, reward.Name, reward.Kind == RewardKind.Kit ? reward.Amount : 0);

    private static JObject Shown(Call call, Reward[] same)
    {
        Reward first = same[0];
        int sum = first.Kind == RewardKind.Kit ? first.Amount : same.Sum(reward => reward.Amount);
        JObject shown = Json.From(Shapes.Of(first with { Amount = sum }, call));
        shown["number"] = same.Length;
        return shown;
    }
}
