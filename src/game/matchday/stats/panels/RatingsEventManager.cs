namespace Zavo;

/// <summary>Holds back goals and cards from the ratings until the viewer has seen them.</summary>
public sealed class RatingsEventManager(Action<RatingsChangeEvent> apply)
{
    private readonly List<RatingsChangeEvent> events = [];
    private int taken;

    public void AddEvent(RatingsChangeEvent re) => events.Add(re);

    public void PerformRatingsCheck()
    {
        IReadOnlyList<RatingsChangeEvent> logged = MatchEventManager.Instance.RatingChanges;
        while (taken < logged.Count)
            AddEvent(logged[taken++]);
        events.FindAll(IsDue).ForEach(apply);
        events.RemoveAll(IsDue);
    }

    private static bool IsDue(RatingsChangeEvent change) => ShownClock.HasShown(change.time);
}
