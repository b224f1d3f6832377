using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>Plans what the game has to say to a user who is away. A kind is pending once; the later call wins.</summary>
public static partial class NotificationController
{
    public sealed record ScheduledNotificationData(Notification Notification, DateTime FireTime);

    /// <summary>What this run has planned, by the server's clock.</summary>
    public static Dictionary<NotificationID, ScheduledNotificationData> scheduledNotificationsDict { get; } = [];

    private static ZavoAccount Account => ZavoController.Zavoaccount;
    private static DateTime Now => CustomerDataController.Instance.ServerTime;
    private static ReminderService? Service => ReminderService.Instance.Exists() ? ReminderService.Instance : null;

    /// <param name="minutes">Below 1 for those of the table.</param>
    public static void ScheduleNotification(NotificationID id, long minutes = 0, string? placeholder = null)
    {
        Notification entry = Notifications[id];
        DateTime fireTime = Now.AddMinutes(minutes < 1 ? entry.MinutesToDisplay : minutes);
        Send(entry, placeholder, fireTime);
        scheduledNotificationsDict[id] = new ScheduledNotificationData(entry, fireTime);
    }

    public static void CancelScheduledNotificationByType(NotificationID id)
    {
        scheduledNotificationsDict.Remove(id);
        Service?.Cancel(id);
    }

    /// <summary>Also those of an earlier run.</summary>
    public static void CancelAllNotifications()
    {
        foreach (NotificationID id in Notifications.Keys)
            CancelScheduledNotificationByType(id);
    }

    public static void FireNotificationImmediately(NotificationID id)
    {
        if (scheduledNotificationsDict.TryGetValue(id, out ScheduledNotificationData? planned))
            Send(planned.Notification, "PLACEHOLDER", Now);
        else
            ScheduleNotification(id);
    }

    /// <summary>Leads to where a pressed reminder points; before the game has loaded, the launch flow does that later.</summary>
    public static void ProcessPushNotificationIntent(string? intentData)
    {
        if (FlowStep.Read<NotificationIntent>(intentData) is not { } intent)
            return;
        UIController.DeepLinkInitialScreen = intent.ScreenID ?? UIController.CurrentScreen;
        ModalController.DeepLinkModal = intent.ModalID ?? UIConstants.Modal.Generic;
        if (ZavoController.Instance.IsOnboarding)
            return;
        if (intent.ScreenID != null)
            ModalController.Instance.CloseAllModal();
        MainSceneLaunchFlowController.OpenLinkOrLanding();
    }

    public static string TranslateTitle(Notification entry, string? placeholder)
    {
        string title = Translation.GetText(entry.TitleKey);
        return entry.ID switch
        {
            NotificationID.ShiniesReadyToPlay => title.Replace(
                "{PlayerName}",
                Array.Find([placeholder, StarCard()?.PlayerData.ShortName], static name => !string.IsNullOrEmpty(name))
                    ?? Account.GetCaptainName()),
            NotificationID.CardTypeExchangeAvailable => title.Replace("{CardType}", placeholder),
            NotificationID.CaptainIsReady => title.Replace("{CaptainName}", Account.GetCaptainName()),
            _ => title,
        };
    }

    public static string TranslateDescription(Notification entry, string? placeholder)
    {
        string text = Translation.GetText(entry.DescriptionKey);
        return entry.ID switch
        {
            NotificationID.SquadNeedsYou => text.Replace("{CaptainName}", Account.GetCaptainName()),
            NotificationID.CanAffordUpgrade => text.Replace("{Number}", $"{Account.ClubLevel + 1}"),
            NotificationID.TrainingComplete => text.Replace("{PlayerName}", placeholder),
            NotificationID.NearPromotion or NotificationID.NearChampions or NotificationID.NearRelegation =>
                text.Replace("{x}", $"{WinsFor(PointsMissing(entry.ID))}"),
            NotificationID.UnclaimedSeasonPassRewards => text.Replace("{x}", $"{Account.UserHasUnclaimedSeasonPassRewards()}"),
            NotificationID.UnclaimedObjectiveReward => text.Replace("{x}", $"{Account.GetNumberOfUnclaimedObjectives()}"),
            _ => text,
        };
    }

    private static void Send(Notification entry, string? placeholder, DateTime fireTime) =>
        Service?.Send(new Reminder(
            entry.ID, TranslateTitle(entry, placeholder), TranslateDescription(entry, placeholder), fireTime,
            entry.Intent == null ? null : JsonConvert.SerializeObject(entry.Intent)));
}
