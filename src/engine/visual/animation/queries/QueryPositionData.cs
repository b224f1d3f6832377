namespace VisualEngine;

public struct QueryPositionData(
    Vector3 ballPosition, Vector3 ballVelocity, Vector3 playerVelocity, Quaternion playerRotation, float worldToAnimationScale,
    Vector3 playerPosition)
{
    public float InputBallHeightAnimationSpace = ballPosition.Y * worldToAnimationScale;
    public Vector3 InputBallVelocityAnimationSpace = ballVelocity * worldToAnimationScale;
    public Vector3 PlayerVelocityAnimationSpace = playerVelocity * worldToAnimationScale;
    public Vector3 BallPosition = ballPosition;
    public Vector3 PlayerPosition = playerPosition;
    public Quaternion PlayerRotation = playerRotation;

    public override readonly string ToString() =>
        $"QUERY POS DATA: Player pos{PlayerPosition} ball position {BallPosition} Player Velocity {PlayerVelocityAnimationSpace}"
        + $" Ball Input velocity {InputBallVelocityAnimationSpace}";
}
