using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>For developers: when each reminder is due, and ways to move, fire and cancel it.</summary>
public sealed class NotificationsDebugSettings() : TabbedModalPanel(
    [.. Notifications.Keys.Select(static id => new SettingsRow($"{id}", "Move", "Fire", "Cancel") { hasInputfield = true })])
{
    private static DateTime Now => CustomerDataController.Instance.ServerTime;

    public override void UpdateTranslations() { }

    protected override void InitButtonOnclicks()
    {
        foreach ((NotificationID id, SettingsRow row) in Notifications.Keys.Zip(rows))
        {
            row.AddListeners(
                () => Move(id, row.GetInputFieldText()),
                () => NotificationController.FireNotificationImmediately(id),
                () => NotificationController.CancelScheduledNotificationByType(id));
            row.Add(new EveryFrame(() => row.Label.Value = $"{id}\n{Countdown(id)}"));
            (row.Label.MaxLines, row.Label.Style) = (2, Look.SmallStrong);
            foreach (Button button in row.RowButtons)
                button.MinWidth = 0;
        }
    }

    private static string Countdown(NotificationID id) =>
        TimeLeft(id) is { } left ? Helpers.FormatTimeWithIdentifiers(left) : "Not Scheduled";

    private static TimeSpan? TimeLeft(NotificationID id) =>
        NotificationController.scheduledNotificationsDict.GetValueOrDefault(id)?.FireTime - Now;

    private static void Move(NotificationID id, string minutes)
    {
        if (TimeLeft(id) is { } left && int.TryParse(minutes, out int by))
            NotificationController.ScheduleNotification(id, Math.Max(1, (long)left.TotalMinutes + by));
    }
}
