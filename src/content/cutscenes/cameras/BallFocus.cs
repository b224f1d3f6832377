using System.Numerics;
using ME;
using Platform;

namespace Content;

/// <summary>Sets the lens of a near camera to the ball, so that the stands behind it are soft.</summary>
internal sealed class BallFocus(Camera lens) : Component
{
    /// <summary>A little before the ball; what lies behind it is then blurred sooner.</summary>
    private const float Share = 0.6f;

    protected override void OnLateUpdate()
    {
        if (lens.IsActiveAndEnabled && SeController.instance?.ballVisual is { } ball)
            lens.FocusMetres = Share * Vector3.Distance(lens.Object.Position, ball.Position);
    }
}
