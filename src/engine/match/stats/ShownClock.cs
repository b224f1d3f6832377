namespace ME;

/// <summary>The match clock as the viewer has seen it, so that no panel tells of what is only simulated yet.</summary>
public static class ShownClock
{
    private const float FullTimeSeconds = 5400;

    public static bool DoWeCareAboutTime() => SeController.instance?.match != null;

    /// <summary>Without a running match everything has been seen.</summary>
    public static float DisplayedMatchTime =>
        DoWeCareAboutTime() ? toClockTime(SeController.instance.time, true) : float.MaxValue;

    public static float toClockTime(float time, bool FTclamp)
    {
        if (SeController.instance?.match is not { } match)
            return time;
        // The clock stands while a restart is prepared, so only a state knows it.
        cState state = match.stateHistory.FindLast(state => state.time <= time) ?? match.stateHistory[0];
        float clock = match.simTimeToMatchTime(state.clockTime) * cTimescale.TIMER_SCALE;
        return FTclamp && match.currentPeriod == 1 ? MathF.Min(clock, FullTimeSeconds) : clock;
    }

    public static bool HasShown(float time) => !DoWeCareAboutTime() || time <= SeController.instance.time;
}
