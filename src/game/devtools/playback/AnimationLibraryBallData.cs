/*
 * Stores a height and moves its object's first child to match each time the height is set.
 */
namespace VisualEngine;

/// <summary>Marks the height at which a movement meets the ball.</summary>
public sealed class AnimationLibraryBallData : Component
{
    public Vector3 ballVisualPosition;

    public float Height
    {
        get;
        set
        {
            field = value;
            UpdateBallPosition();
        }
    }

    public void SetHeight(float newHeight) => Height = newHeight;

    public void UpdateBallPosition()
    {
        // The radius is the lowest value, so a height of 0 still gives one radius.
        ballVisualPosition.Y = MathF.Max(Height, MatchConst.k_BallRadius);
        Object?.Children.FirstOrDefault()?.LocalPosition = ballVisualPosition;
    }
}
