namespace Zavo;

/// <summary>The club's map, and the times and prices of raising its level.</summary>
public sealed partial class MapController
{
    public enum FacilityArea { Overview, Training, Stadium, Clans, Tactics, Exchange, Shop, None }

    private static ClubStadium Stadium => ZavoController.Zavoaccount.Stadium;

    /// <summary>In no unit of time: only its sign tells something.</summary>
    /// <param name="adjustedTime">Milliseconds by which the end is taken to be earlier.</param>
    public static double RemainingFacilitiesUpgradeTime(long adjustedTime) =>
        (RemainingFacilityTimeSpan() - TimeSpan.FromMilliseconds(adjustedTime)).TotalDays * 1400 / 15 * 25;

    public static bool FacilitiesUpgradeTimerFinished() => RemainingFacilitiesUpgradeTime(0) <= 0;

    public static bool FacilitiesUpgradeCompleted() => Stadium.BuildStarted() && FacilitiesUpgradeTimerFinished();

    public static bool FacilitiesUpgardeInProgress() => Stadium.BuildStarted() && !FacilitiesUpgradeTimerFinished();

    public static TimeSpan RemainingFacilityTimeSpan() =>
        CustomerDataController.Instance.TimeUntil(Stadium.BuildTime);

    /// <summary>Credits for finishing the work now, at least one.</summary>
    public static int CalculateFacilityCreditsCost() => Math.Max(1, Helpers.CalculateHourlyCreditCost(
        RemainingFacilityTimeSpan().TotalHours, ZavoConstants.FastTrackType.facilityCostPer30min));

    /// <summary>Cash for the next club level; 0 at the top.</summary>
    public static long GetStartFacilityUpgradeCost()
    {
        int level = ZavoController.Zavoaccount.ClubLevel;
        return level >= ZavoConstants.MaxClubLevel ? 0 : ZavoMetaData.MetaData.ClubLevelCosts[level + 1];
    }

    public static string TimeToCompleteFacilityUpgrade(int level)
    {
        var time = TimeSpan.FromMinutes(ZavoMetaData.MetaData.ClubLevelUpgradeTimes[level]);
        return Translation.GetText("zavo-time-required").Replace("{Time}", Helpers.FormatTimeWithIdentifiers(time));
    }
}
