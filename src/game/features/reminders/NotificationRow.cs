/*
 * Counts down to one fire time beside buttons whose labels and actions the caller supplies.
 * CountDownTo stores the time and draws it at once; an EveryFrame child then redraws it against
 * the server's time until it has run out.
 */
namespace Zavo;

/// <summary>A reminder's name, the time until it fires, and what can be done with it.</summary>
public sealed class NotificationRow : Row
{
    private static readonly TextStyle small = Look.SmallStrong with { Size = 20 };

    private readonly Text timer;
    private DateTime? fireTime;

    public NotificationRow(string name, params (string Name, string Text, Action Pressed)[] buttons)
    {
        (Name, Gap, MinHeight, ContentAnchor) = (name, 8, 84, Anchor.MiddleAcross);
        Content =
        [
            new Text(name, small) { Name = "Text", Grow = 1, MaxLines = 1 },
            timer = new Text("", Look.Small with { Size = 20 }) { Name = "Timer", Width = 150 },
            .. buttons.Select(static button => new Button(button.Text, clicked: button.Pressed)
            {
                Name = button.Name, Style = small, MinHeight = 56, Padding = (12, 4),
            }),
        ];
        Add(new EveryFrame(UpdateCountdown));
    }

    /// <summary>Once it has fired, the row waits for the next call.</summary>
    public void CountDownTo(DateTime? time)
    {
        fireTime = time;
        // This text stays only when the time is null, as UpdateCountdown then returns before it
        // writes.
        timer.Value = "Not Scheduled";
        UpdateCountdown();
    }

    /// <summary>
    /// Days are folded into the hours: 1 day, 2 hours, 3 minutes and 4 seconds give "26h 03m 04s".
    /// </summary>
    public static string Format(TimeSpan left) => $"{(int)left.TotalHours:00}h {left.Minutes:00}m {left.Seconds:00}s";

    private void UpdateCountdown()
    {
        if (fireTime is not { } time)
            return;
        TimeSpan left = time - CustomerDataController.Instance.ServerTime;
        timer.Value = left > TimeSpan.Zero ? Format(left) : "Firing now...";
        // With no time left to count, later frames leave "Firing now..." standing.
        if (left <= TimeSpan.Zero)
            fireTime = null;
    }
}
