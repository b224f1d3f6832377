using Newtonsoft.Json.Linq;

namespace Server;

public static class Objectives
{
    private const int DailyObjectives = 3;

    /// <summary>How far apart the numbers of one task are that is set anew while it waits to be claimed.</summary>
    private const int NextOfSameTask = 1000;

    public static void Progress(Call call, ObjectiveTask task, int amount)
    {
        foreach (Objective objective in Open(call.Account, task))
            Move(call, objective, objective.ProgressValue + amount);
    }

    public static void ReachClubLevel(Call call)
    {
        foreach (Objective objective in Open(call.Account, ObjectiveTask.Level))
            Move(call, objective, call.Account.ClubLevel);
    }

    /// <summary>What the season's finished objectives would give if they were claimed now.</summary>
    public static IEnumerable<Reward> Waiting(Call call) => call.World.Objectives
        .Where(row => call.Account.ObjectivesSeasonal.Exists(
            objective => objective.ID == row.ID && objective is { IsComplete: true, IsClaimed: false }))
        .Select(row => row.Reward);

    public static Reward RewardOf(Call call, Objective objective) =>
        call.World.Objectives.First(row => row.ID == RowOf(objective.ID)).Reward;

    /// <summary>Only what has moved, since the client announces every objective that it is sent.</summary>
    public static JObject News(Call call)
    {
        JObject news = Lists(call.Account, call.Ledger.MovedObjectives);
        call.Ledger.MovedObjectives.Clear();
        return news;
    }

    /// <summary>Adds what an operation moved and its own reply doesn't tell. Those of a match come with its rewards.</summary>
    public static Func<Call, object> Telling(Func<Call, object> run) => call =>
    {
        HashSet<int> before = [.. call.Ledger.MovedObjectives];
        JObject reply = Json.From(run(call));
        HashSet<int> moved = [.. call.Ledger.MovedObjectives.Except(before)];
        if (moved.Count > 0)
            reply["objectiveNews"] = Lists(call.Account, moved);
        call.Ledger.MovedObjectives.ExceptWith(moved);
        return reply;
    };

    public static JObject NewsOfMatch(Call call)
    {
        call.Ledger.MatchObjectives.UnionWith(call.Ledger.MovedObjectives);
        call.Ledger.MovedObjectives.Clear();
        return Lists(call.Account, call.Ledger.MatchObjectives);
    }

    /// <summary>
    /// Three new ones each day, besides those that are finished and wait to be claimed; the club's own are added when a
    /// designer adds them.
    /// </summary>
    public static void Renew(Call call)
    {
        Account account = call.Account;
        if (call.Ledger.ObjectivesDay < call.Calendar.Day)
        {
            call.Ledger.ObjectivesDay = call.Calendar.Day;
            List<Objective> daily = account.ObjectivesDaily;
            daily.RemoveAll(objective => objective is not { IsComplete: true, IsClaimed: false });
            ObjectiveRow[] rows = [.. call.World.Objectives.Where(row => row.Kind == ObjectiveKind.Daily)];
            new Random(call.Calendar.Day).Shuffle(rows);
            ILookup<int, Objective> waiting = daily.ToLookup(static objective => RowOf(objective.ID));
            foreach (ObjectiveRow row in rows.OrderBy(row => waiting.Contains(row.ID)).Take(DailyObjectives))
            {
                Objective next = Make(call, row);
                while (daily.Exists(objective => objective.ID == next.ID))
                    next.ID += NextOfSameTask;
                daily.Add(next);
            }
        }
        AddMissing(call, ObjectiveKind.Seasonal);
        AddMissing(call, ObjectiveKind.Account);
        ReachClubLevel(call);
    }

    private static int RowOf(int objective) => objective % NextOfSameTask;

    private static void Move(Call call, Objective objective, int progress)
    {
        if (progress != objective.ProgressValue)
            call.Ledger.MovedObjectives.Add(objective.ID);

        objective.Reach(progress);
    }

    /// <summary>Under the names by which the client merges them.</summary>
    private static JObject Lists(Account account, HashSet<int> ids) => Json.From(new
    {
        updatedAccountObjectiveData = account.ObjectivesAccount.FindAll(objective => ids.Contains(objective.ID)),
        updatedSeasonObjectiveData = account.ObjectivesSeasonal.FindAll(objective => ids.Contains(objective.ID)),
        updatedDailyObjectiveData = account.ObjectivesDaily.FindAll(objective => ids.Contains(objective.ID)),
    });

    private static IEnumerable<Objective> Open(Account account, ObjectiveTask task) =>
        account.ObjectivesDaily.Concat(account.ObjectivesSeasonal).Concat(account.ObjectivesAccount)
            .Where(objective => objective.Type == task && !objective.IsComplete);

    private static void AddMissing(Call call, ObjectiveKind kind)
    {
        List<Objective> list = call.Account.Objectives(kind);
        list.AddRange(call.World.Objectives
            .Where(row => row.Kind == kind && list.All(objective => objective.ID != row.ID))
            .Select(row => Make(call, row)));
    }

    private static Objective Make(Call call, ObjectiveRow row) => new()
    {
        ID = row.ID,
        Category = row.Kind,
        Type = row.Task,
        Name = row.Name,
        Description = row.Name + "-desc",
        RewardType = row.Reward.Kind.ToString(),
        Value = [row.Number, 0, 0],
        Reward = Shapes.Of(row.Reward, call),
    };
}
