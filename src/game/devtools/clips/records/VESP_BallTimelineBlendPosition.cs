/*
 * Stores a blend end as a time to sample, bound to a ball's timeline only on conversion.
 */
namespace VisualEngine.StandalonePlayer;

public sealed class VESP_BallTimelineBlendPosition : VESP_ContactBlendPosition
{
    public float m_timeToSample;

    public override string Kind => "OnFlight";

    public override ContactBlendPosition ConvertToOriginal(BallTimeline ball) =>
        new BallTimelineBlendPosition(m_timeToSample, ball);
}
