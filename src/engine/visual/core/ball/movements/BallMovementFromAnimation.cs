/*
 * Moves the ball along the path stored with a clip, set at a player's position and rotation. The
 * base receives the clip's times shifted by startTime, and its end points by sampling both ends of
 * the path: a path from 0 to 1.2 started at 30 lasts from 30 to 31.2.
 */
namespace VisualEngine;

/// <summary>The ball on a clip's own path, placed at a player.</summary>
public sealed class BallMovementFromAnimation(
    AnimatedBallPathData path, Vector3 positionOfPlayer, Quaternion rotationOfPlayer, float startTime)
    : BallMovement(path.StartTime + startTime, path.EndTime + startTime,
        path.SamplePathWithOffset(path.StartTime, positionOfPlayer, rotationOfPlayer, 0),
        path.SamplePathWithOffset(path.EndTime, positionOfPlayer, rotationOfPlayer, 0))
{
    public readonly AnimatedBallPathData toFollow = path;
    public readonly Vector3 positionOfPlayer = positionOfPlayer;
    public readonly Quaternion rotationOfPlayer = rotationOfPlayer;

    public override Vector3 GetPosInMovement(float time) =>
        toFollow.SamplePathWithOffset(time, positionOfPlayer, rotationOfPlayer, StartTime);

    public override Vector3 GetRotationVelocity(float time) => toFollow.SampleAngularVelocity(time);
}
