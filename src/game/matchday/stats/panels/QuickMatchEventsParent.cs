namespace Zavo;

/// <summary>The plainer list of a match that is only told: names without minutes. Its entries count in whole minutes.</summary>
public sealed class QuickMatchEventsParent : MatchEventList
{
    public static QuickMatchEventsParent? Instance => Scenes.Find(nameof(QuickMatchEventsParent)) as QuickMatchEventsParent;

    protected override bool IsDue(UIMatchEvent entry) => entry.time < (int)(cMatch.instance.liveMatchTime / 60);

    protected override void Render(UIMatchEvent entry)
    {
        MatchEventRow row = Rows.Find(row => (row.First.myType, row.First.player) == (entry.myType, entry.player))
            ?? AddRow(entry);
        row.Label.Value = entry.player + OwnGoalNote(entry);
    }
}
