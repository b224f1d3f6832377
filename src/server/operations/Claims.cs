using Newtonsoft.Json.Linq;

namespace Server;

/// <summary>Rewards that wait for a player's press.</summary>
public static class Claims
{
    /// <summary>Some callers read the reward from the reply itself, others from its "data".</summary>
    public static JObject Give(Call call, params IEnumerable<Reward> rewards)
    {
        var haul = new Haul(call);
        foreach (Reward reward in rewards)
            haul.Give(reward);
        JObject reply = haul.Reply();
        reply["data"] = reply.DeepClone();
        return reply;
    }

    public static object DailyLogin(Call call)
    {
        DailyLogin login = call.Account.DailyLogin;
        int day = call.Body.Number("day");
        if (day < 1 || day > login.LoggedInDays)
            throw new Refusal("This day has not come yet.");
        if (login.ClaimedDayRewards.Contains(day))
            throw new Refusal("This day's reward has been claimed.");

        login.ClaimedDayRewards.Add(day);
        JObject reply = Give(call, call.World.Rewards.DailyLogin[day - 1]);
        reply["updatedData"]!["DailyLogin"] = Json.From(login);
        return reply;
    }

    public static object Leaderboard(Call call)
    {
        if (call.Account.LeaderboardResult is not { Claimed: false } result)
            throw new Refusal("There is no leaderboard reward to claim.");

        result.Claimed = true;
        return Give(call, call.World.Rewards.Leaderboard[Server.Leaderboard.Tier(result.Position)]);
    }

    public static object Objective(Call call)
    {
        var kind = (ObjectiveKind)call.Body.Number("objectiveCategory");
        int id = call.Body.Number("objectiveId");
        Objective objective = call.Account.Objectives(kind).FirstOrDefault(objective => objective.ID == id)
            ?? throw new Refusal("There is no such objective.");
        if (!objective.IsComplete || objective.IsClaimed)
            throw new Refusal("This objective has nothing to claim.");

        objective.IsClaimed = true;
        call.Ledger.MovedObjectives.Add(id);
        Reward reward = Objectives.RewardOf(call, objective);
        // The client opens this pack itself, from the packs the player owns.
        bool staysClosed = reward.Kind == RewardKind.Pack;
        if (staysClosed)
            Packs.AddUnopened(call, reward, "Shop");
        JObject reply = staysClosed ? Give(call) : Give(call, reward);
        ((JObject)reply["updatedData"]!).Merge(Objectives.News(call));
        return reply;
    }
}
