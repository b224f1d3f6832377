/*
 * Builds one row for each key of Notifications and keeps it in notifRowMap, where a button's
 * action finds it again. The actions change the schedule through NotificationController.
 * RefreshRow then reads the fire time back from the controller's dictionary, so the row shows what
 * is really planned and not what was asked for.
 */
using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>For developers: when each reminder is due, and ways to move, fire and cancel it.</summary>
public sealed class NotificationsDebugSettings : TabbedModalPanel
{
    private readonly OrderedDictionary<NotificationID, NotificationRow> notifRowMap = [];

    private static DateTime Now => CustomerDataController.Instance.ServerTime;

    /// <summary>
    /// The reminder must have its row already, or the indexer throws.
    /// </summary>
    public void RefreshRow(NotificationID notification) => notifRowMap[notification].CountDownTo(FireTime(notification));

    public void SendNotif(NotificationID notificationID)
    {
        NotificationController.FireNotificationImmediately(notificationID);
        RefreshRow(notificationID);
    }

    public void CancelNotification(NotificationID notificationID)
    {
        NotificationController.CancelScheduledNotificationByType(notificationID);
        RefreshRow(notificationID);
    }

    /// <summary>What would fall into the past is planned anew, with the reminder's own delay.</summary>
    public void ModifyNotificationTime(NotificationID id, int deltaMinutes)
    {
        // A reminder that isn't scheduled has no time to move, so the press does nothing.
        if (FireTime(id) is not { } planned)
            return;
        TimeSpan left = planned.AddMinutes(deltaMinutes) - Now;
        // Only whole minutes are passed on: 7 min 40 s left and +5 make 12 min 40 s, sent as 12.
        // With 3 minutes left, -5 makes -2, which is raised to 0.
        NotificationController.ScheduleNotification(id, Math.Max(0, (long)left.TotalMinutes));
        RefreshRow(id);
    }

    protected override void InitButtonOnclicks()
    {
        foreach (NotificationID id in Notifications.Keys)
            InitNotifRow(id);
    }

    private void InitNotifRow(NotificationID id)
    {
        Options.AddChild(notifRowMap[id] = new NotificationRow($"{id}",
            ("SendNowButton", "Fire", () => SendNotif(id)),
            ("AddTime", "+5 min", () => ModifyNotificationTime(id, 5)),
            ("DecreaseTime", "-5 min", () => ModifyNotificationTime(id, -5)),
            ("SubHour", "-1 h", () => ModifyNotificationTime(id, -60)),
            ("Sub10HourBtn", "-10 h", () => ModifyNotificationTime(id, -600)),
            ("CancelButton", "Cancel", () => CancelNotification(id))));
        RefreshRow(id);
    }

    /// <summary>
    /// No entry gives null, which the row shows as "Not Scheduled".
    /// </summary>
    private static DateTime? FireTime(NotificationID id) =>
        NotificationController.scheduledNotificationsDict.GetValueOrDefault(id)?.FireTime;
}
