namespace VisualEngine;

/// <summary>An end that lies on the flight, however that is bent later.</summary>
public sealed class BallTimelineBlendPosition(float timeToSample, BallTimeline ballTimeline) : ContactBlendPosition
{
    public readonly float m_timeToSample = timeToSample;

    public override Vector3 GetPosition() =>
        ballTimeline.GetPosition(m_timeToSample, considerBlending: false, considerHolding: false);
}
