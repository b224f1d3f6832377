using ME.MatchdayEvent;
using static ME.engineStates;

namespace ME;

/// <summary>The match's own clock as it is told to the pages.</summary>
internal sealed class LiveClock(SeController scene)
{
    private const float NoFrameYet = -99999, AfterEverything = 999999;

    /// <summary>What the next seconds hold may change by a rollback, but the clock never runs back.</summary>
    private float shown;

    /// <summary>After an interval it stands for as long as the engine's clock is past the time at which that began.</summary>
    public float Read()
    {
        float clock = scene.match.simTimeToMatchTime(scene.time);
        if (scene.quickMatchScreenExists)
            return clock;
        if (scene.IsInInterval)
        {
            if (!scene.reachedHalfTime)
                (scene.matchHalfTime, scene.reachedHalfTime, scene.timeLastFrame) = (clock, true, AfterEverything);
            return clock;
        }
        if (scene.timeLastFrame > scene.matchHalfTime)
        {
            scene.timeLastFrame = clock;
            return scene.matchHalfTime;
        }
        (scene.reachedHalfTime, scene.timeLastFrame) = (false, NoFrameYet);
        return clock;
    }

    public void Tell()
    {
        if (scene.match.engineStateVal is MATCH_END_DEPART or HALF_END_DEPART)
            return;
        if (!scene.IsInReplay)
            shown = MathF.Max(shown, TimeAt(scene.time, scene.match.stateHistory));
        var live = new LiveUpdateTime(shown, scene.matchStarted, scene.matchFinished);
        MatchdayData.instance.uiEvents.Emit(live);
        MatchdayData.instance.events.Emit(live);
    }

    /// <summary>Evenly from state to state: the later one knows how much of the way between them counted.</summary>
    private static float TimeAt(float time, List<cState> states)
    {
        int next = 1;
        while (next < states.Count && states[next].time <= time)
            next++;
        if (next == states.Count)
            return states[^1].clockTime;
        (cState from, cState to) = (states[next - 1], states[next]);
        return float.Lerp(from.clockTime, to.clockTime, (time - from.time) / (to.time - from.time));
    }
}
