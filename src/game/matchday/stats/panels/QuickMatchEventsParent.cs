namespace Zavo;

/// <summary>The plainer list of a match that is only told: names without minutes. Its entries count in whole minutes.</summary>
public sealed class QuickMatchEventsParent : MatchEventList
{
    public static QuickMatchEventsParent? Instance => Scenes.Find(nameof(QuickMatchEventsParent)) as QuickMatchEventsParent;

    protected override int TimeOf(RatingsChangeEvent change) => MinuteAt(change.time);

    /// <summary>Once its minute is over; after the match no other comes.</summary>
    protected override bool IsDue(UIMatchEvent entry) =>
        SeController.instance.matchFinished || entry.time < MinuteAt(SeController.instance.time);

    protected override void Render(UIMatchEvent entry)
    {
        MatchEventRow row = RowOf(entry) ?? AddRow(entry);
        row.Label.Value = entry.player + OwnGoalNote(entry);
    }

    private static int MinuteAt(float time) => (int)(ShownClock.toClockTime(time, false) / 60);
}
