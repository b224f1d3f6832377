namespace VisualEngine;

/// <summary>The stretch before or after an override in which it gains or loses its hold.</summary>
public abstract class OverrideBlend(BlendType type, float startTime, float endTime, Curve curve)
{
    public BlendType Type = type;
    public float StartTime = startTime;
    public float EndTime = endTime;

    public Curve Curve { get; set; } = curve;

    public bool Covers(float time) => StartTime <= time && time <= EndTime;

    public float GetNormalisedTime(float time) => Spans.Progress(StartTime, EndTime, time);
}
