using Platform;

namespace Zavo.Tests;

public sealed class DevSettingsTests : OwnedClub
{
    [Theory]
    [InlineData(false, true, null)]
    [InlineData(true, true, "TRUE")]
    [InlineData(true, false, null)]
    public void Cleared_settings_keep_the_match_key_and_at_most_the_tutorials(bool wasTaught, bool keepsTutorials, string? kept)
    {
        BeMainThread();
        UIController.AddTo(Scenes.Persistent);
        Settings.Set(MatchKey.Setting, "a key");
        Settings.Set("Music", 0);
        if (wasTaught)
            Settings.Set("CORE_TUT_COMPLETED", 1);
        if (keepsTutorials)
            DevSettings.ClearPlayerPrefs();
        else
            DevSettings.ReplayTutorial();
        Assert.Equal((false, "a key"), (Settings.Has("Music"), Settings.GetText(MatchKey.Setting)));
        Assert.Equal(kept, Settings.Has("CORE_TUT_COMPLETED") ? Settings.GetText("CORE_TUT_COMPLETED") : null);
    }

    [Theory]
    [InlineData(7509, "02h 05m 09s")]
    [InlineData(30.9, "00h 00m 30s")]
    [InlineData(450_000, "125h 00m 00s")]
    public void A_reminders_countdown_shows_whole_hours(double seconds, string shown) =>
        Assert.Equal(shown, NotificationRow.Format(TimeSpan.FromSeconds(seconds)));

    [Theory]
    [InlineData(10.5, 5, 15)]
    [InlineData(3.0, -5, 360)]
    [InlineData(null, 5, null)]
    public void A_reminder_is_moved_by_whole_minutes_and_never_into_the_past(double? due, int by, int? left)
    {
        const ZavoConstants.NotificationID Moved = ZavoConstants.NotificationID.CaptainIsReady;
        BeMainThread();
        SetClock(1_000_000_000);
        DateTime now = CustomerDataController.Instance.ServerTime;
        if (due is { } minutes)
            NotificationController.scheduledNotificationsDict[Moved] =
                new(ZavoConstants.Notifications[Moved], now.AddMinutes(minutes));
        var panel = new NotificationsDebugSettings();
        panel.InitTab();
        panel.ModifyNotificationTime(Moved, by);
        DateTime? fireTime = NotificationController.scheduledNotificationsDict.GetValueOrDefault(Moved)?.FireTime;
        Assert.Equal(left, fireTime == null ? null : (int)Math.Round((fireTime.Value - now).TotalMinutes));
    }
}
