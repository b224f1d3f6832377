/*
 * Bridges the gap between two movements by mixing a line that carries on in the first one's
 * direction with the point where the second begins. Times and end points are read from both
 * neighbours at construction, so the first must already have its final end and the second its
 * final start.
 */
namespace VisualEngine;

/// <summary>Fills the time between two movements: it goes on as the first went, and bends to the start of the second.</summary>
public sealed class BallMovementBlend : BallMovement
{
    public readonly BallMovement prevBallMovement;
    public readonly BallMovement nextBallMovement;
    public readonly Curve weightCurve;
    public readonly Vector3 theoreticalPrevEnd;

    public BallMovementBlend(BallMovement prevMovmement, BallMovement nextMovement, Curve? curve = null)
        : base(prevMovmement.EndTime, nextMovement.StartTime,
            prevMovmement.GetPosInMovement(prevMovmement.EndTime), nextMovement.GetPosInMovement(nextMovement.StartTime))
    {
        (prevBallMovement, nextBallMovement, weightCurve) = (prevMovmement, nextMovement, curve ?? Curve.Line);
        float gap = Vector3.Distance(prevMovmement.BallDestination, nextMovement.BallStartPos);
        // The ball is carried on as far as the gap is wide, so a wider gap gives a wider bend.
        theoreticalPrevEnd = BallStartPos + prevMovmement.GetMovementDirection(StartTime) * gap;
    }

    public override Vector3 GetPosInMovement(float time)
    {
        float progress = Spans.Progress(StartTime, EndTime, time);
        Vector3 carriedOn = Vector3.Lerp(BallStartPos, theoreticalPrevEnd, progress);
        // From the origin heading along X to a next start at Z 4, the carried line ends at X 4. At
        // progress and weight 0.5 the ball is at X 1, Z 2.
        return Vector3.Lerp(carriedOn, BallDestination, Spans.Clamp01(weightCurve.Evaluate(progress)));
    }

    /// <summary>
    /// The spin at the end of the first movement is kept throughout the gap.
    /// </summary>
    public override Vector3 GetRotationVelocity(float time) => prevBallMovement.GetRotationVelocity(StartTime);
}
