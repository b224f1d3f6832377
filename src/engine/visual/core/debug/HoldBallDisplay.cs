namespace VisualEngine;

public sealed class HoldBallDisplay : Component
{
    /// <summary>The live list, not a copy.</summary>
    public List<HoldBallData>? Balls;

    protected override void OnUpdate() => Balls = VisualEngineManager.instance?.m_HoldBallManager.HoldBallTimeline ?? Balls;
}
