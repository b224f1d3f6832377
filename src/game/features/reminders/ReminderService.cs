using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>
/// Stands where a phone's notification service would. What falls due while the window is away goes to the desktop's own
/// notifications. That, and what fell due while the game was closed, is shown in the window when the user is back.
/// </summary>
public sealed class ReminderService : DontDestroySingleton<ReminderService>
{
    private const string PendingSetting = "PendingReminders";

    /// <summary>Under this name the user finds them among his desktop's notifications.</summary>
    private const string Sender = "Brisvale";

    private const int MostShown = 3;

    private readonly List<Reminder> pending = [], missed = [];
    private List<Reminder>? ofEarlierRun;
    private Widget? shown;
    private bool hasStarted;

    private static DateTime Now => CustomerDataController.Instance.ServerTime;

    public void Send(Reminder reminder)
    {
        pending.RemoveAll(earlier => earlier.ID == reminder.ID);
        pending.Add(reminder);
        Keep();
    }

    public void Cancel(NotificationID id)
    {
        if (pending.RemoveAll(reminder => reminder.ID == id) > 0)
            Keep();
    }

    /// <summary>Once the user and the server's time are known. Who is back need not be asked to come back.</summary>
    public void ShowWhatWasMissed()
    {
        missed.AddRange((ofEarlierRun ?? ReadKept()).Where(static reminder =>
            reminder.FireTime <= Now && Notifications.GetValueOrDefault(reminder.ID)?.Group == NotificationGroup.TimeBased));
        (ofEarlierRun, hasStarted) = ([], true);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Application.FocusChanged += OnFocusChanged;
        StartRoutine(AskForPermission());
    }

    protected override void OnDestroyed() => Application.FocusChanged -= OnFocusChanged;

    protected override void OnUpdate()
    {
        if (!hasStarted)
            return;
        if (pending.Find(static reminder => reminder.FireTime <= Now) is { } due)
            Fire(due);
        if (missed.Count > 0 && Application.HasFocus && !shown.Exists() && ZavoController.Instance.IsRestingAtHome
            && !CustomerDataController.Instance.IsOutOfDate)
            ShowMissed();
    }

    /// <summary>The answer changes nothing: what the desktop doesn't show, the window does.</summary>
    private static IEnumerable<Wait> AskForPermission()
    {
        if (Application.AskToNotify?.Invoke() is not { } request)
            yield break;
        yield return Wait.Completed(request);
        if (!request.Result)
            Debug.Log("This desktop shows no notifications, so reminders are shown in the window only.");
    }

    private void OnFocusChanged(bool hasFocus)
    {
        if (hasFocus)
            NotificationController.CancelScheduledNotificationByType(NotificationID.NoPlayersInTraining);
        else if (hasStarted && !ZavoController.Instance.IsOnboarding)
            NotificationController.CheckForNoPlayersTraining();
    }

    /// <summary>
    /// Who is looking at the game sees it there. A developer wants to see the notification itself. When day or season have
    /// turned, nobody knows yet what of the old one's rewards is left.
    /// </summary>
    private void Fire(Reminder reminder)
    {
        Cancel(reminder.ID);
        if (Application.HasFocus && !SettingsModal.IsDeveloper
            || CustomerDataController.Instance.IsOutOfDate && IsOfRewards(reminder))
            return;
        Application.Notify?.Invoke(Sender, reminder.Title, reminder.Text);
        missed.RemoveAll(earlier => earlier.ID == reminder.ID);
        missed.Add(reminder);
    }

    private void ShowMissed()
    {
        missed.RemoveAll(static reminder => !NotificationController.IsStillTrue(reminder.ID));
        if (missed.Count == 0)
            return;
        missed.RemoveRange(0, Math.Max(0, missed.Count - MostShown));
        // Some of the rewards may have been claimed since it was planned.
        if (IsOfRewards(missed[0]))
            missed[0] = missed[0] with
            {
                Text = NotificationController.TranslateDescription(Notifications[missed[0].ID], null),
            };
        shown = UIController.Instance.GetCurrentScreen()?.Get<LandingScreen>()?.ReminderPlace.AddChild(
            new ReminderCard(missed[0]));
        missed.RemoveAt(0);
    }

    private static bool IsOfRewards(Reminder reminder) => Notifications[reminder.ID].Group == NotificationGroup.Rewards;

    private static List<Reminder> ReadKept() => FlowStep.Read<List<Reminder>>(ClubSettings.GetText(PendingSetting)) ?? [];

    private void Keep()
    {
        ofEarlierRun ??= ReadKept();
        ClubSettings.Set(PendingSetting, JsonConvert.SerializeObject(pending));
    }
}
