namespace Zavo;

/// <summary>Goals and cards in two columns. Each waits in a queue until its time has come, and one comes in a frame.</summary>
public abstract class MatchEventList : Grid
{
    private readonly Queue<UIMatchEvent> allMatchEvents = [];
    private readonly Column homeEventParent = new() { Gap = 0 }, awayEventParent = new() { Gap = 0 };
    private int taken;

    private protected MatchEventList()
    {
        (Columns, Gap) = (2, 2 * Look.Gap);
        Content = [homeEventParent, awayEventParent];
    }

    private protected List<MatchEventRow> Rows { get; } = [];

    public void AddMatchEvent(
        TeamID team, string player, int time, bool isGoal, bool isRedCard, bool isOwnGoal, int number) =>
        allMatchEvents.Enqueue(new UIMatchEvent(team, player, time, isGoal, isRedCard, isOwnGoal) { number = number });

    // The list is hidden for most of a match and must keep up all the same, so its frames come from an object beside it.
    protected override void OnOpened() => Scene!.Add(new SceneObject($"{Name} frames")).Add(new EveryFrame(Update));

    protected virtual void Update()
    {
        if (!ShownClock.DoWeCareAboutTime())
            return;
        IReadOnlyList<RatingsChangeEvent> logged = MatchEventManager.Instance.RatingChanges;
        while (taken < logged.Count)
            Take(logged[taken++]);
        if (allMatchEvents.TryPeek(out UIMatchEvent? entry) && IsDue(entry))
            Render(allMatchEvents.Dequeue());
    }

    /// <summary>In the unit in which the list's entries count.</summary>
    protected abstract int TimeOf(RatingsChangeEvent change);

    protected abstract bool IsDue(UIMatchEvent entry);

    protected abstract void Render(UIMatchEvent entry);

    protected static string OwnGoalNote(UIMatchEvent entry) =>
        entry.myType == UIMatchEventType.OwnGoal ? $"({Translation.GetText("player-own-goals")})" : "";

    private protected MatchEventRow? RowOf(UIMatchEvent entry) => Rows.Find(row =>
        (row.First.myType, row.First.team, row.First.number) == (entry.myType, entry.team, entry.number));

    private protected MatchEventRow AddRow(UIMatchEvent entry)
    {
        Rows.Add((entry.team == TeamID.HOME ? homeEventParent : awayEventParent).AddChild(new MatchEventRow(entry)));
        return Rows[^1];
    }

    /// <summary>An own goal stands with the side that it counts for.</summary>
    private void Take(RatingsChangeEvent change)
    {
        bool isGoal = change.myType == RatingsEventType.Goal, isOwnGoal = change.myType == RatingsEventType.OwnGoal,
            isRed = change.myType == RatingsEventType.RedCard;
        if (isGoal || isOwnGoal || isRed || change.myType == RatingsEventType.YellowCard)
            AddMatchEvent(isOwnGoal ? cSoccerEngine.otherTeam(change.team) : change.team,
                MatchEventManager.Instance.GetSurname(change.team, change.player), TimeOf(change), isGoal, isRed, isOwnGoal,
                change.player);
    }
}
