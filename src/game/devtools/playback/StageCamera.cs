/*
 * Keeps the camera at a fixed offset on the ball's -Z side.
 */
namespace VisualEngine;

/// <summary>Looks at the ball from the main stand.</summary>
public sealed class StageCamera : Component
{
    public float Distance = 34, Height = 13;

    public required SceneObject Ball { get; set; }

    protected override void OnLateUpdate()
    {
        // The ball's height is dropped, so the view does not bob with a bouncing ball.
        Vector3 target = Ball.Position with { Y = 0 };
        Object.Position = target + new Vector3(0, Height, -Distance);
        Object.LookAt(target + Vector3.UnitY, Vector3.UnitY);
    }
}
