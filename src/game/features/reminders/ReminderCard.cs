namespace Zavo;

/// <summary>What happened while the user was away, for a few seconds in place of the adverts.</summary>
internal sealed class ReminderCard : Card
{
    private const float Seconds = 6;

    public ReminderCard(Reminder reminder)
    {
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
        Tween.Delay(this, Seconds, () => this.FadeTo(0).Then(Destroy));
    }
}
