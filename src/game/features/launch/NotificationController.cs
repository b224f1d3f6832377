/*
 * Keeps a table of reminders, at most one time per NotificationID, and delivers nothing itself.
 * Each check reads the account and ends in one of two helpers: Plan for conditions that hold now,
 * PlanAt for moments still to come. Both either overwrite the entry or remove it, so a check can
 * be repeated after any change to the account and also clears a reminder that no longer applies.
 */
using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>Knows when the game has something to say to a user who is away. Each call plans one reminder anew.</summary>
public static class NotificationController
{
    /// <summary>
    /// The bound is inclusive: 4 unclaimed rewards plan a reminder, 3 remove it.
    /// </summary>
    private const int UnclaimedRewardsWorthAReminder = 4;

    private static ZavoAccount Account => ZavoController.Zavoaccount;
    private static DateTime Now => CustomerDataController.Instance.ServerTime;

    /// <summary>By the server's clock.</summary>
    public static Dictionary<NotificationID, DateTime> Planned { get; } = [];

    public static void CancelScheduledNotificationByType(NotificationID id) => Planned.Remove(id);

    public static void CheckCanAffordUpgrade()
    {
        bool canAfford = Account.ZavoCash >= MapController.GetStartFacilityUpgradeCost();
        // Cash equal to the cost is enough, but a build already started removes the reminder.
        Plan(NotificationID.CanAffordUpgrade, canAfford && !Account.Stadium.BuildStarted());
    }

    public static void CheckClubLevelUpgrade() => PlanAt(NotificationID.ClubUpgradeComplete, Account.Stadium.BuildTime);

    public static void CheckTrainingComplete()
    {
        IEnumerable<TrainingSlot> drills = Account.Training.TrainingSlots.Where(static slot => slot.PlayerID >= 0);
        // The earliest end among the occupied slots counts. With no slot occupied MinBy gives
        // null, so 0 is passed on, which PlanAt treats as long past and removes.
        PlanAt(NotificationID.TrainingComplete, drills.MinBy(static slot => slot.DrillCompleteTime)?.DrillCompleteTime ?? 0);
    }

    public static void CheckUnclaimedObjectiveRewards() =>
        Plan(NotificationID.UnclaimedObjectiveReward, Account.GetNumberOfUnclaimedObjectives() > 0);

    public static void CheckUnclaimedSeasonPassRewards() =>
        Plan(NotificationID.UnclaimedSeasonPassRewards,
            Account.UserHasUnclaimedSeasonPassRewards() >= UnclaimedRewardsWorthAReminder);

    public static void UnclaimedDivisionPack() =>
        Plan(NotificationID.UnclaimedDivisionPack, PlayButtonScript.GetDivisionPackKeyFromAccount() != null);

    public static void SendFreePackAvailable() => PlanAt(NotificationID.FreePackAvailable, Account.FreePackNextAvailable);

    public static void SendSpotlightRefresh() => PlanAt(NotificationID.SpotlightRefresh, Account.PlayerSpotlightRefreshTimer);

    private static void Plan(NotificationID id, bool isDue)
    {
        // A condition that stays true moves its entry to the current server time at each call.
        if (isDue)
            Planned[id] = Now;
        else
            Planned.Remove(id);
    }

    /// <summary>A time that has passed needs no reminder.</summary>
    private static void PlanAt(NotificationID id, long milliseconds)
    {
        // Counts milliseconds from the Unix epoch, so 0 becomes the start of 1970 and 86,400,000
        // the day after.
        DateTime time = Constants.UnixEpochTime.AddMilliseconds(milliseconds);
        if (time > Now)
            Planned[id] = time;
        else
            Planned.Remove(id);
    }
}
