namespace VelderSpace;

/// <summary>The skip periods of the match under way, as the host and each client keep them.</summary>
public sealed class VornSkip
{
    private const float NoGap = 99999, LongestGap = 15;

    private readonly List<SkipPeriod> possibleSkips = [];
    private int skipId;

    [field: OutlivesMatch] public static VornSkip Instance { get; } = new();

    public void OnNewMatch()
    {
        possibleSkips.Clear();
        skipId = 0;
    }

    public void AddSkip(float startTime, float endTime)
    {
        var period = new SkipPeriod(startTime, endTime, skipId++);
        MatchdayData.instance.events.Emit(period.ToSkipEvent());
        possibleSkips.Add(period);
    }

    public void AddSkipFromServer(int id, float startTime, float endTime)
    {
        if (GetSkipByID(id) == null)
            possibleSkips.Add(new SkipPeriod(startTime, endTime, id));
    }

    public SkipPeriod? GetSkipByID(int id) => possibleSkips.Find(period => period.ID == id);

    /// <summary>A replay shows what has been, so the period after it is the one that matters.</summary>
    public static bool ShouldCheckForwards() => SeController.instance?.IsInReplay == true;

    /// <summary>The one added last, if several are live. With the override, else the next one to come.</summary>
    public SkipPeriod? GetCurrentSkip(float time, bool checkFwdsOverride)
    {
        if (possibleSkips.FindLast(period => period.CanWeSkip(time, checkFwds: false)) is { } live)
            return live;
        if (!ShouldCheckForwards() && !checkFwdsOverride)
            return null;
        (SkipPeriod? next, float shortest) = (null, NoGap);
        foreach (SkipPeriod period in possibleSkips)
            if (period.startTime - time is > 0 and var gap && gap < shortest)
                (next, shortest) = (period, gap);
        return shortest < LongestGap ? next : null;
    }

    public bool CanWeSkipCurrentInput(float time, string playerID) =>
        GetCurrentSkip(time, false) is { } period && period.CanWeSkip(time, false) && !period.HasPlayerAlreadySkipped(playerID);

    public void OnSkipInput(string playerID, int id, bool isLocalUser) => GetSkipByID(id)?.SkipInput(playerID, isLocalUser);
}
