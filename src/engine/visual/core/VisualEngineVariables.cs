namespace VisualEngine;

/// <summary>The tuning of playback. Every curve runs over 0 to 1.</summary>
public sealed class VisualEngineVariables : Component
{
    public static float AnimationBlendMultiplier = 1;

    [ME.OutlivesMatch]
    private static VisualEngineVariables? instance;

    // A clip without a path fades over its whole length, so the curves are steep.
    public Curve AnimationBlendInCurve = new(new(0, 0), new(0.3f, 1), new(1, 1));
    public Curve AnimationBlendOutCurve = new(new(0, 1), new(0.8f, 1), new(1, 0));
    public Curve RunPositionBlendInCurve = new(new(0, 0), new(1, 1));
    public Curve RunPositionBlendOutCurve = new(new(0, 1), new(0.5f, 0), new(1, 0));
    public Curve PreservedBallPositionCurve = new(new(0, 1), new(1, 0));
    public List<Clip> IdleAnimations = [];

    /// <summary>The scene's own, or the standard values where the scene has none.</summary>
    public static VisualEngineVariables Instance => instance ??= Scenes.FindFirst<VisualEngineVariables>() ?? new();

    protected override void OnCreated() => instance = this;

    protected override void OnDestroyed()
    {
        if (instance == this)
            instance = null;
    }
}
