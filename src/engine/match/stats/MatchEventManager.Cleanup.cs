namespace ME;

public partial class MatchEventManager
{
    /// <summary>Tells the screens that draw from the log to let go of their heat maps, or to go altogether.</summary>
    public event Action? Emptied, Dropped;

    public void Cleanup()
    {
        eventsInMatch.Clear();
        eventWaitingRoom.Clear();
        homeData.ClearLists();
        awayData.ClearLists();
    }

    /// <summary>Gives back what grows with every match; totals such as distances stay.</summary>
    public void CleanupAfterManyMatches()
    {
        Cleanup();
        PlayerPositionRecorder.instance?.ManyMatchesCleanup();
        Emptied?.Invoke();
        BallPositionRecorder.instance?.ManyMatchesCleanup();
        TouchesMoniter.instance?.ManyMatchesCleanup();
    }

    public void ForceCleanup()
    {
        CleanupAfterManyMatches();
        PlayerPositionRecorder.Cleanup();
        HeatmapController.instance?.Cleanup();
        BallPositionRecorder.instance?.Cleanup();
        TouchesMoniter.instance?.Cleanup();
        instance = null;
        Dropped?.Invoke();
    }
}
