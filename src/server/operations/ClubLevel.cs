using Newtonsoft.Json.Linq;

namespace Server;

/// <summary>One upgrade at a time raises the club, its stadium and the places to train.</summary>
public static class ClubLevel
{
    private const int PaidInCash = 1;

    public static object StartUpgrade(Call call)
    {
        Account account = call.Account;
        int target = call.Body.Number("upgradelevel");
        if (account.Stadium.UpgradeTargetLevel != Stadium.NoUpgrade)
            throw new Refusal("Stadium upgrade already in progress");
        if (target != account.ClubLevel + 1 || target > Rules.TopClubLevel)
            throw new Refusal("Invalid stadium upgrade level");
        if (call.Body.Number("paymenttype") != PaidInCash)
            throw new Refusal("Incorrect purchase Type");

        Rules.ClubLevel level = call.Rules.ClubLevels.First(level => level.Level == target);
        call.SpendCash(level.Cash);
        account.Stadium.BuildTime = call.After(TimeSpan.FromMinutes(level.Minutes));
        account.Stadium.UpgradeTargetLevel = target;
        return new
        {
            facilityUpgradeEndTime = account.Stadium.BuildTime,
            facilityUpgradeTargetLevel = target,
            updatedCurrency = account.Money,
        };
    }

    public static object CompleteUpgrade(Call call)
    {
        Account account = call.Account;
        Stadium stadium = account.Stadium;
        if (stadium.UpgradeTargetLevel == Stadium.NoUpgrade)
            throw new Refusal("User has not started a stadium upgrade yet");
        if (call.Body.Flag("payToFinish"))
            call.SpendCredits(Math.Max(1, call.CostOfWaiting(stadium.BuildTime, call.Rules.CreditsPerHalfHour.Facility)));
        else if (stadium.BuildTime > call.Now)
            throw new Refusal("Stadium upgrade not finished yet");

        account.ClubLevel = stadium.Level = stadium.UpgradeTargetLevel;
        stadium.BuildTime = stadium.UpgradeTargetLevel = Stadium.NoUpgrade;
        account.Training.TrainingSlots.Add(new TrainingSlot());
        Objectives.ReachClubLevel(call);
        JObject data = Objectives.News(call);
        data["updatedCurrency"] = Json.From(account.Money);
        data["updatedFacilityObj"] = Json.From(stadium);
        data["updatedFacilityLevel"] = account.ClubLevel;
        return new { data };
    }
}
