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
        EndTime < time && time < next.StartTime && BlendEnd > next.BlendStart;
}
