/*
 * Stacks one card for each reminder it is given, then fades the whole column out and destroys it
 * once its time is up. A pressed card ends it sooner and opens what its reminder leads to.
 */
namespace Zavo;

/// <summary>What happened while the user was away, in a corner of the page for a few seconds.</summary>
internal sealed class ReminderCards : Column
{
    private const float Seconds = 8;

    public ReminderCards(Reminder[] reminders)
    {
        (Anchor, Width, Gap, Margin) = (Anchor.BottomRight, 640, 12, (0, 0, Look.PageMargin, 168));
        Content = [.. reminders.Select(CardOf)];
    }

    protected override void OnOpened()
    {
        this.Arrive();
        Tween.Delay(this, Seconds, () => this.FadeTo(0).Then(Destroy));
    }

    private Card CardOf(Reminder reminder) => new()
    {
        Name = $"{reminder.ID}", Fill = Look.Raised, Edge = Look.Information, Gap = 4,
        Clicked = () =>
        {
            // Destroy is the column's here, not the card's, so one press takes all the cards away.
            Destroy();
            NotificationController.OpenIntent(reminder.IntentData);
        },
        Content =
        [
            new Text(reminder.Title, Look.BodyStrong) { Name = "Title" },
            new Text(reminder.Text, Look.Small with { Size = 24 }) { Name = "Text", MaxLines = 2 },
        ],
    };
}
