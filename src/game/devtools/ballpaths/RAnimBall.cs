/*
 * Places its object each frame where RAnimationBallMoniter puts the ball at the scene's current
 * time, and leaves it alone without a monitor.
 */
namespace VisualEngine;

/// <summary>On a ball that follows the monitored movements.</summary>
public sealed class RAnimBall : Component
{
    private static RAnimBall? instance;

    public static RAnimBall? Instance => instance.Exists() ? instance : instance = Scenes.FindFirst<RAnimBall>();

    protected override void OnUpdate()
    {
        if (RAnimationBallMoniter.Instance is { } movements)
            Object.Position = movements.GetPositionForThisFrame(forceUpdate: false);
    }
}
