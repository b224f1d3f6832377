namespace Server;

/// <summary>Short cuts for those who work on the game. Anybody but the developer is refused.</summary>
public static class Developers
{
    /// <summary>The major season ends for this player now, with all that it brings.</summary>
    public static object EndSeason(Call call)
    {
        Check(call);
        call.Account.SeasonNumber = call.Calendar.MinorSeason - call.Rules.Season.MinorsInMajor;
        SeasonEnd.Pass(call);
        call.Ledger.HasMissedSeasonEnd = false;
        return Configuration.For(call);
    }

    public static object SetClubLevel(Call call)
    {
        Check(call);
        int level = call.Body.Number("clubLevel");
        if (level is < 1 or > Rules.TopClubLevel)
            throw new Refusal("Invalid stadium upgrade level");
        Account account = call.Account;
        account.ClubLevel = account.Stadium.Level = level;
        account.Stadium.BuildTime = account.Stadium.UpgradeTargetLevel = Stadium.NoUpgrade;
        List<TrainingSlot> slots = account.Training.TrainingSlots;
        account.Training.TrainingSlots = [.. slots.Take(level), .. Enumerable.Range(0, Math.Max(0, level - slots.Count)).Select(
            static _ => new TrainingSlot())];
        Objectives.ReachClubLevel(call);
        return new { updatedFacilityObj = account.Stadium, updatedFacilityLevel = level, data = Objectives.News(call) };
    }

    private static void Check(Call call)
    {
        if (!call.IsDeveloper)
            throw new Refusal("This is for developers.");
    }
}
