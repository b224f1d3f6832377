namespace Server;

/// <summary>Rewards a watched advert. The client only says which; what it brings, and how often, is decided here.</summary>
public static class Adverts
{
    private const string TrainingSlot = "RV_TrainingSlot";
    private const long HalfHour = 1_800_000, QuarterHour = 900_000;

    public static Dictionary<string, int> Left(Call call) =>
        call.World.Announcements.AdvertsPerDay.ToDictionary(
            limit => limit.Key, limit => Math.Max(0, limit.Value - WatchedToday(call).GetValueOrDefault(limit.Key)));

    public static object Reward(Call call, Fields advert)
    {
        Account account = call.Account;
        string placement = advert.Text("placement");
        string kind = placement.StartsWith(TrainingSlot, StringComparison.Ordinal) ? TrainingSlot : placement;
        if (Left(call).GetValueOrDefault(kind) == 0)
            throw new Refusal("There are no more sponsor breaks for this today.");

        switch (kind)
        {
            case TrainingSlot:
                int number = int.TryParse(placement[TrainingSlot.Length..], out int read) ? read : 0;
                TrainingSlot slot = account.Training.TrainingSlots.ElementAtOrDefault(number - 1) ?? throw NothingToGain();
                slot.DrillCompleteTime = Shorten(call, slot.DrillCompleteTime, HalfHour);
                break;
            case "RV_ClubUpgradeTimer": account.Stadium.BuildTime = Shorten(call, account.Stadium.BuildTime, HalfHour); break;
            case "RV_FreePack": account.FreePackNextAvailable = Shorten(call, account.FreePackNextAvailable, QuarterHour); break;
            case "RV_PreMatchBoost": Boost(account, advert.Number("playerID")); break;
            case "RV_PostMatchReward" when call.Ledger.MatchCashToDouble > 0:
                account.Cash += call.Ledger.MatchCashToDouble;
                call.Ledger.MatchCashToDouble = 0;
                break;
            default: throw NothingToGain();
        }
        Dictionary<string, int> watched = WatchedToday(call);
        watched[kind] = watched.GetValueOrDefault(kind) + 1;
        (call.Ledger.AdvertsDay, call.Ledger.AdvertsWatched) = (call.Calendar.Day, watched);
        return new
        {
            advertsLeft = Left(call), account.Cash, account.FreePackNextAvailable, account.Stadium.BuildTime,
            DrillCompleteTimes = account.Training.TrainingSlots.Select(slot => slot.DrillCompleteTime),
        };
    }

    private static Dictionary<string, int> WatchedToday(Call call) =>
        call.Ledger.AdvertsDay == call.Calendar.Day ? call.Ledger.AdvertsWatched : [];

    private static long Shorten(Call call, long end, long by) => end > call.Now ? end - by : throw NothingToGain();

    private static void Boost(Account account, int player)
    {
        if (!account.LineUp.Contains(player) || account.Cards.GetValueOrDefault(player) is not { PreMatchBoost: false } card)
            throw NothingToGain();
        card.PreMatchBoost = true;
    }

    private static Refusal NothingToGain() => new("This sponsor break has nothing to give now.");
}
