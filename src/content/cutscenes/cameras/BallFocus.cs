using System.Numerics;
using ME;
using Platform;

namespace Content;

/// <summary>Sets the lens of a near camera to the ball, so that the stands behind it are soft.</summary>
internal sealed class BallFocus(Camera lens) : Component
{
    /// <summary>From 0.63 on the ball is sharp; with more, so are those around it.</summary>
    private const float Share = 0.8f;

    protected override void OnLateUpdate()
    {
        if (lens.IsActiveAndEnabled && SeController.instance?.ballVisual is { } ball)
            lens.FocusMetres = Share * Vector3.Distance(lens.Object.Position, ball.Position);
    }
}
