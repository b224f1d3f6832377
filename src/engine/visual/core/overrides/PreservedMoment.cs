namespace VisualEngine;

/// <summary>What was on screen when the plan changed under it. The picture is led from there to the new plan.</summary>
public abstract class PreservedMoment(float time)
{
    public const float k_DefaultBlendDuration = 0.15f;

    public readonly float Time = time;
    public float BlendStart = time - k_DefaultBlendDuration;
    public float BlendEnd = time + k_DefaultBlendDuration;

    internal bool HasExpired => VisualEngineManager.ShownTime > BlendEnd + 0.2f;

    internal bool Covers(float time) => BlendStart < time && time < BlendEnd;

    /// <summary>1 at the moment itself, 0 at both ends.</summary>
    internal float Nearness(float time) => Spans.Progress(time < Time ? BlendStart : BlendEnd, Time, time);
}
