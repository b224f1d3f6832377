namespace VisualEngine;

/// <summary>A time in which a clip, not the simulation, decides a person's place or facing.</summary>
public abstract class OverrideSpan<TBlend>(float startTime, float endTime, float eventTime, PlayerMovementLogicSourceType source)
    where TBlend : OverrideBlend
{
    public float StartTime = startTime;
    public float EndTime = endTime;
    public float EventTime = MathF.Max(startTime, MathF.Min(eventTime, endTime));
    public PlayerMovementLogicSourceType Source = source;
    public TBlend? BlendIn;
    public TBlend? BlendOut;

    /// <summary>The least time in which he is led here from the override before: a touch may follow a tackle at once.</summary>
    internal float LeadSeconds;

    public float BlendStart => BlendIn?.StartTime ?? StartTime;
    public float BlendEnd => BlendOut?.EndTime ?? EndTime;

    public bool IsDuringBlendIn(float time) => BlendIn != null && BlendIn.Covers(time);

    public bool IsDuringBlendOut(float time) => BlendOut != null && BlendOut.Covers(time);

    public bool IsOccuringAtTime(float time, bool useBlends) =>
        useBlends ? BlendStart <= time && time <= BlendEnd : StartTime <= time && time <= EndTime;

    public float GetWeight(float time)
    {
        if (IsDuringBlendIn(time))
            return Spans.Progress(BlendIn!.StartTime, BlendIn.EndTime, time);
        if (IsDuringBlendOut(time))
            return Spans.Progress(BlendOut!.EndTime, BlendOut.StartTime, time);
        return IsOccuringAtTime(time, useBlends: false) ? 1 : 0;
    }

    public float GetCurvedPercentage(float time, float percentage) =>
        IsDuringBlendIn(time) ? BlendIn!.Curve.Evaluate(percentage) : percentage;

    /// <summary>The time lies between the two, and their blends meet: he goes straight from one to the other.</summary>
    internal bool BridgesTo(OverrideSpan<TBlend> next, float time) =>
        LeavesFor(next) < time && time < next.StartTime && BlendEnd > next.BlendStart;

    /// <summary>The next has taken him over in mid-course; he does not return when that one ends.</summary>
    internal bool HasGivenWayTo(OverrideSpan<TBlend> next, float time) =>
        next.LeadSeconds > 0 && EventTime < next.StartTime && next.StartTime < EndTime && next.StartTime <= time;

    /// <summary>Its end, or earlier where the next needs the time to take over; never before its own event.</summary>
    internal float LeavesFor(OverrideSpan<TBlend> next) =>
        MathF.Min(EndTime, MathF.Max(EventTime, next.StartTime - next.LeadSeconds));
}
