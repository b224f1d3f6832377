namespace Server;

/// <summary>
/// Brings an account up to the present before every operation, so that nothing is booked on a day that is over.
/// </summary>
public static class PassingTime
{
    private const int LoginDays = 7;

    /// <summary>
    /// An account further ahead than this was there by a wrong clock; one less far ahead waits for the calendar.
    /// </summary>
    private const int MostDaysAhead = 7, MostSeasonsAhead = 1;

    public static void CatchUp(Call call)
    {
        ComeBackFromTheFuture(call);
        SeasonEnd.Pass(call);
        CountLogin(call);
        Objectives.Renew(call);
        Challenges.CountOwnedCaptains(call);
    }

    private static void ComeBackFromTheFuture(Call call)
    {
        (Account account, Ledger ledger, Calendar calendar) = (call.Account, call.Ledger, call.Calendar);
        account.FreePackNextAvailable =
            Math.Min(account.FreePackNextAvailable, call.After(TimeSpan.FromHours(call.Rules.FreePackHours)));
        account.SpotlightRefreshTimer =
            Math.Min(account.SpotlightRefreshTimer, call.After(TimeSpan.FromHours(call.Rules.Spotlight.Hours)));
        foreach (TrainingSlot slot in account.Training.TrainingSlots)
            slot.DrillCompleteTime =
                Math.Min(slot.DrillCompleteTime, call.After(TimeSpan.FromMinutes(call.Rules.Training.Minutes)));
        Stadium stadium = account.Stadium;
        if (call.Rules.ClubLevels.FirstOrDefault(level => level.Level == stadium.UpgradeTargetLevel) is { } target)
            stadium.BuildTime = Math.Min(stadium.BuildTime, call.After(TimeSpan.FromMinutes(target.Minutes)));
        // Before the first season it is the clock that is wrong, not the account.
        if (calendar.Now < call.Rules.Season.Start)
            return;

        if (account.SeasonNumber > calendar.MinorSeason + MostSeasonsAhead)
            account.SeasonNumber = calendar.MinorSeason;
        if (ledger.LastLoginDay > calendar.Day + MostDaysAhead)
            ledger.LastLoginDay = ledger.ObjectivesDay = calendar.Day;
    }

    /// <summary>After seven days that were all claimed, the count starts again.</summary>
    private static void CountLogin(Call call)
    {
        if (call.Ledger.LastLoginDay >= call.Calendar.Day)
            return;
        call.Ledger.LastLoginDay = call.Calendar.Day;
        DailyLogin login = call.Account.DailyLogin;
        if (login.LoggedInDays < LoginDays)
            login.LoggedInDays++;
        else if (login.ClaimedDayRewards.Count == LoginDays)
            call.Account.DailyLogin = new DailyLogin { LoggedInDays = 1, IsFirstWeek = false };
    }
}
