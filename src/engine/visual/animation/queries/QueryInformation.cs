namespace VisualEngine;

/// <summary>Where the ball and one player are before and after a contact. An interpreter keeps one and fills it anew.</summary>
public sealed partial class QueryInformation(float eventTime = 0, float playerScale = 1)
{
    public enum FixedDirection { BallIn, BallOut, PlayerIn, PlayerOut }

    public float ContactTime = eventTime;

    /// <summary>The heading in degrees that the clip's motion is to follow.</summary>
    public float BaseAnimationRotation;

    public float PlayerScale = playerScale;
    public readonly PositionData CharacterPositionData = new();
    public readonly PositionData BallPositionData = new();
    public FixedDirection MotionFixedDirection;

    /// <summary>From the ball to the player, on the ground; zero unless offsets were captured.</summary>
    public Vector3 ContactDiff;

    public Vector3 ContactDiffNormalised;
    public float ContactDist;
}
