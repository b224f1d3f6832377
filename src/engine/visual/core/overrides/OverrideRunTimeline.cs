/*
 * Lays runs over the simulated movement. For a place or a velocity, the mix first weighs the runs;
 * then either a bridge leads from one run to the next, or the shares are laid over the base one by
 * one. The mix is shared by these calls, so they must not be nested or run side by side. Apart
 * from this, a preserved position hides the jump when the plan changes, by fading out the gap
 * between the place seen and the place now planned.
 */
namespace VisualEngine;

/// <summary>The short paths that clips lay over one person's simulated run.</summary>
public sealed partial class OverrideRunTimeline(AnimationPlayerNode node)
{
    private const float ReturnSpeed = 7;

    /// <summary>From the kick until the other foot leaves the ground.</summary>
    private const float StandingAfterKick = 0.1f;

    /// <summary>In the order of adding, not of time.</summary>
    public readonly List<Run> Runs = [];
    public readonly AnimationPlayerNode m_AnimationPlayerNode = node;
    public bool isReferee;

    private readonly OverrideMix<Run, RunBlend> mix = new();
    private PreservedPosition? preservedPosition;

    /// <summary>
    /// Raised by Run.AddSection; adding or removing a whole run does not raise it.
    /// </summary>
    public event Action<float>? OnTimelineChanged;

    /// <summary>Raised by the writers to the end of each run they add.</summary>
    public float Stop { get; set; }

    public Run AddRun(float startTime, float endTime, float eventTime, PlayerMovementLogicSourceType source)
    {
        var run = new Run(this, startTime, endTime, eventTime, source);
        // Asked before the run joins the list, so that the place comes from the plan as it was
        // until now.
        if (VisualEngineManager.instance?.m_LastUpdateTime is { } now)
            run.SeenWhenPlanned = (now, m_AnimationPlayerNode.GetRunPosition(now));
        Runs.Add(run);
        return run;
    }

    public Run? GetRunAtTime(float time) => OverrideMix<Run, RunBlend>.FirstAt(Runs, time);

    public bool HasRunAtTime(float time) => GetRunAtTime(time) != null;

    /// <summary>
    /// Null finds the first run that has no event, if there is one.
    /// </summary>
    public Run? GetRunForActionEvent(ActionEvent? actionEvent)
    {
        foreach (Run run in Runs)
        {
            if (run.AssociatedActionEvent == actionEvent)
                return run;
        }
        return null;
    }

    public Vector3 GetPositionAtTime(float time, Vector3 basePlayerPosition)
    {
        mix.Weigh(Runs, time);
        // A bridge leaves the base out: he goes straight from run to run, without falling back to
        // the simulated path between them.
        return mix.Bridge is var (from, to, _)
            ? PositionBetween(from, to, time)
            : Blend(time, basePlayerPosition, static (run, t, under) => run.GetPositionAtTimeWithBlends(t, under));
    }

    public Vector3 GetVelocityAtTime(float time, Vector3 basePlayerVelocity)
    {
        mix.Weigh(Runs, time);
        // Changes evenly between the two ends, without the detour that PositionBetween may take.
        return mix.Bridge is var (from, to, progress)
            ? Vector3.Lerp(from.GetVelocityAtTime(from.LeavesFor(to)), to.GetVelocityAtTime(to.StartTime), progress)
            : Blend(time, basePlayerVelocity, static (run, t, under) => run.GetVelocityAtTimeWithBlends(t, under));
    }

    public void RemoveRun(Run? run) => Runs.RemoveAll(held => held == run);

    /// <summary>
    /// A run begun before this time stays whole, even if it ends after it.
    /// </summary>
    public void ChopEnd(float time) => Runs.RemoveAll(run => run.StartTime >= time);

    public void AddPreservedPosition(Vector3 position, float time) => preservedPosition = new PreservedPosition(position, time);

    /// <summary>
    /// True only for exactly the time given to AddPreservedPosition.
    /// </summary>
    public bool HasPreservedDataAtTime(float visibleTime) => preservedPosition?.Time == visibleTime;

    public void RemovePreservedPosition() => preservedPosition = null;

    public Vector3 GetBlendedPreservedPosition(
        float time, Vector3 positionToBlendWith, Vector3 basePlayerPosition, AnimationPlayerNode animNode) =>
        ApplyPreservedPosition(time, positionToBlendWith, animNode);

    public Vector3 ApplyPreservedPosition(float time, Vector3 basePosition, AnimationPlayerNode animNode)
    {
        if (preservedPosition is not { } seen)
            return basePosition;
        // The local still serves this call; from the next one on, the base is returned at once.
        if (seen.HasExpired)
            preservedPosition = null;
        if (time <= seen.BlendStart)
            return basePosition;
        // Asked without the preserved place, or the correction would be measured against itself.
        Vector3 away = seen.Position - animNode.GetRunPosition(seen.Time, usePreserved: false);
        // Set on each call, as the runs may have changed, and before Covers and Nearness are
        // asked.
        seen.BlendEnd = seen.Time + SecondsToReturn(away.Length(), seen.Time);
        // The fade stands still for as long as he stands on one foot after a kick.
        time -= SecondsStanding(seen.Time, time);
        return seen.Covers(time) ? basePosition + away * seen.Nearness(time) : basePosition;
    }

    public void Cleanup()
    {
        Runs.Clear();
        preservedPosition = null;
    }

    /// <summary>He runs back from far away, but is there in time for the next clip: it may have a ball to meet.</summary>
    private float SecondsToReturn(float metres, float from)
    {
        // 14 m take 2 s, but only 1.2 s if a run starts that long after the moment preserved.
        float seconds = metres / ReturnSpeed;
        foreach (Run run in Runs)
        {
            if (run.StartTime > from)
                seconds = MathF.Min(seconds, run.StartTime - from);
        }
        // Comes last, so the default duration holds even if the next run starts sooner.
        return MathF.Max(seconds, PreservedMoment.k_DefaultBlendDuration);
    }

    /// <summary>Who has kicked the ball has nothing to hurry for: the foot on which he stands would slide.</summary>
    private float SecondsStanding(float from, float to)
    {
        float seconds = 0;
        foreach (Run run in Runs)
        {
            // The overlap of the asked stretch with the 0.1 s after the kick: from 5 to 5.3 with a
            // kick at 5.25 it is 0.05. Without overlap the difference is negative and counts as 0.
            if (run.AssociatedActionEvent is KickActionEvent)
                seconds += MathF.Max(MathF.Min(to, run.EventTime + StandingAfterKick) - MathF.Max(from, run.EventTime), 0);
        }
        return seconds;
    }

    /// <summary>
    /// If the gap was already on screen when the second run was planned, the way leads through where he was then.
    /// </summary>
    private static Vector3 PositionBetween(Run from, Run to, float time)
    {
        (float Time, Vector3 Place) start = (from.LeavesFor(to), from.GetPositionAtTime(from.LeavesFor(to)));
        (float Time, Vector3 Place) end = (to.StartTime, to.GetPositionAtTime(to.StartTime));
        // If the bridge runs from 10 to 11 and he was seen at 10.4, the way up to 10.4 ends at
        // that place and the rest starts there.
        if (to.SeenWhenPlanned is { } seen && start.Time < seen.Time && seen.Time < end.Time)
            (start, end) = time < seen.Time ? (start, seen) : (seen, end);
        return Vector3.Lerp(start.Place, end.Place, Spans.Progress(start.Time, end.Time, time));
    }

    private Vector3 Blend(float time, Vector3 under, Func<Run, float, Vector3, Vector3> blended)
    {
        Vector3 result = under;
        // Later runs lie over earlier ones, but each blends its own edges with the base, not with
        // the result so far.
        foreach ((Run run, float weight) in mix.Shares)
            result = Vector3.Lerp(result, blended(run, time, under), Spans.Clamp01(run.GetCurvedPercentage(time, weight)));
        // What the weights leave open goes back to the base: a sum of 0.6 moves the result 0.4 of
        // the way there. With no runs at all, the base comes out.
        return mix.Sum < 1 ? Vector3.Lerp(result, under, 1 - mix.Sum) : result;
    }

    public sealed class PreservedPosition(Vector3 position, float time) : PreservedMoment(time)
    {
        public readonly Vector3 Position = position;
    }
}
