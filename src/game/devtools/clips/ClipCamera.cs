/*
 * Keeps its object 34 behind the ball along Z and 13 above it, aimed one unit over the ball's
 * position, without smoothing.
 */
namespace VisualEngine.StandalonePlayer;

/// <summary>Looks at the ball from the main stand.</summary>
internal sealed class ClipCamera : Component
{
    private const float Distance = 34, Height = 13;

    public required SceneObject Ball { get; init; }

    protected override void OnLateUpdate()
    {
        Vector3 target = Ball.Position;
        Object.Position = target + new Vector3(0, Height, -Distance);
        Object.LookAt(target + Vector3.UnitY, Vector3.UnitY);
    }
}
