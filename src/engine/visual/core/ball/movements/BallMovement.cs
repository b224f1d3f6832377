/*
 * Interpolates the ball on a straight line between two points and two times. Subclasses replace
 * the position and spin but share the times and end points kept here.
 */
namespace VisualEngine;

/// <summary>A ball that moves evenly between two times, to try clips against.</summary>
public class BallMovement(float st, float et, Vector3 ballStart, Vector3 ballDest)
{
    public float StartTime = st;
    public float EndTime = et;
    public Vector3 BallStartPos = ballStart;
    public Vector3 BallDestination = ballDest;

    public BallMovement() : this(0, 0, default, default) { }

    public virtual Vector3 GetPosInMovement(float time) =>
        Vector3.Lerp(BallStartPos, BallDestination, Spans.Progress(StartTime, EndTime, time));

    public virtual Vector3 GetRotationVelocity(float time) => Vector3.Zero;

    public virtual Vector3 GetMovementDirection(float time) => Rotations.Normalize(BallDestination - BallStartPos);

    /// <summary>
    /// Needs an end time after the start time; a distance of 6 in a time of 2 gives 3.
    /// </summary>
    public virtual float GetBallSpeed(float time) => Vector3.Distance(BallStartPos, BallDestination) / (EndTime - StartTime);
}
