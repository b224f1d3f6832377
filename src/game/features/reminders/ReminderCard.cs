namespace Zavo;

/// <summary>What happened while the user was away, for a few seconds in place of the adverts.</summary>
internal sealed class ReminderCard : Card
{
    private const float Seconds = 6;

    private readonly Reminder reminder;
    private float seen;

    public ReminderCard(Reminder reminder)
    {
        this.reminder = reminder;
        // Below the adverts are the dots that count them.
        (Name, Fill, Edge, Gap, Gather, Margin) = ($"{reminder.ID}", Look.Raised, Look.Information, 4, 0.5f, (0, 0, 0, 40));
        Content =
        [
            new Text(reminder.Title, Look.BodyStrong) { Name = "Title" },
            new Text(reminder.Text, Look.Small with { Size = 24 }) { Name = "Text", MaxLines = 2 },
        ];
        Clicked = () =>
        {
            Destroy();
            NotificationController.ProcessPushNotificationIntent(reminder.IntentData);
        };
    }

    protected override void OnOpened()
    {
        this.Arrive();
        Add(new EveryFrame(Age));
    }

    /// <summary>A greeting may cover it, and what it tells of may be done meanwhile.</summary>
    private void Age()
    {
        if (seen >= Seconds || !ZavoController.Instance.IsRestingAtHome)
            return;
        seen = NotificationController.IsStillTrue(reminder.ID) ? seen + Clock.RealDelta : Seconds;
        if (seen >= Seconds)
            this.FadeTo(0).Then(Destroy);
    }
}
