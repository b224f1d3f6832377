namespace VisualEngine;

/// <summary>A correction of the ball's height that grows evenly from nothing.</summary>
public sealed record HeightOffsetSection(float StartTime, float EndTime, float TargetOffset)
{
    public float GetOffsetAtTime(float time) => Spans.Progress(StartTime, EndTime, time) * TargetOffset;
}
