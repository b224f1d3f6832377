namespace Zavo;

/// <summary>The overview's list of scorers and cards, with their minutes.</summary>
public sealed class MatchEventParent : MatchEventList
{
    private static readonly UIMatchEventType[] order =
        [UIMatchEventType.Goal, UIMatchEventType.OwnGoal, UIMatchEventType.YellowCard, UIMatchEventType.RedCard];

    public bool matchQuitting;

    private List<UIMatchEvent> allMatchEventsHistory = [];

    public static MatchEventParent? Instance => Scenes.Find(nameof(MatchEventParent)) as MatchEventParent;

    public void SetEventsHistory(List<UIMatchEvent> history) => allMatchEventsHistory = history;

    public List<UIMatchEvent> GetEventsHistory() => allMatchEventsHistory;

    protected override void OnOpened()
    {
        base.OnOpened();
        PageSlots.Instance.MatchQuitting += () => matchQuitting = true;
    }

    protected override void Update()
    {
        if (!matchQuitting)
            base.Update();
    }

    protected override int TimeOf(RatingsChangeEvent change) => (int)MathF.Ceiling(change.time);

    protected override bool IsDue(UIMatchEvent entry) => ShownClock.HasShown(entry.time);

    protected override void Render(UIMatchEvent entry)
    {
        MatchEventRow? row = RowOf(entry);
        row?.Icon.IsSecond = entry.myType == UIMatchEventType.YellowCard;
        row ??= AddRow(entry);
        string text = (row.Label.Value == "" ? entry.player : row.Label.Value) + OwnGoalNote(entry);
        int minute = Math.Max(1, (int)(ShownClock.toClockTime(entry.time, true) / 60));
        row.Label.Value = $"{text}{(text == entry.player ? " " : ",")}{minute}";
        foreach (MatchEventRow next in Rows.OrderBy(static row => (Array.IndexOf(order, row.First.myType), row.First.time)))
            next.SiblingIndex = next.Parent!.Children.Count - 1;
    }
}
