namespace VisualEngine;

public sealed partial class PhysicsBallPathTimeline
{
    private PreservedPosition? preservedPosition;

    /// <summary>
    /// Pins the ball where it is seen. A later change of its flight is spread over the flight instead of jumping.
    /// </summary>
    public void AddPreservedPosition(float visibleTime)
    {
        var seen = new PreservedPosition(Position(visibleTime), visibleTime);
        int index = TravelIndexAtTime(visibleTime);
        TravelSection flight = ballTravel[index];
        int piece = flight.GetSectionIndexAtTime(visibleTime);
        seen.BlendStart = flight.StartTime;
        if (index + 1 < ballTravel.Count)
            seen.BlendEnd = ballTravel[index + 1].StartTime;
        seen.HeightBlendStart = flight.Curves[piece].StartTime;
        seen.HeightBlendEnd = piece + 1 < flight.TotalCurves ? flight.Curves[piece + 1].StartTime : seen.BlendEnd;
        preservedPosition = seen;
    }

    public Vector3 ApplyPreservedPosition(float time, Vector3 basePosition)
    {
        if (preservedPosition is not { } seen)
            return basePosition;
        if (seen.HasExpired)
            preservedPosition = null;
        if (!seen.Covers(time))
            return basePosition;

        Curve share = VisualEngineVariables.Instance.PreservedBallPositionCurve;
        Vector3 error = seen.Position - Position(seen.Time, applyPreserved: false);
        Vector3 correction = error * share.Evaluate(seen.GetPositionWeight(time));
        correction.Y = seen.CoversHeight(time) ? error.Y * share.Evaluate(seen.GetHeightWeight(time)) : 0;
        return basePosition + correction;
    }

    /// <summary>
    /// The height has a window of its own, which ends at the bounces. A weight is 0 at the moment, 1 at the edges.
    /// </summary>
    public sealed class PreservedPosition(Vector3 position, float time) : PreservedMoment(time)
    {
        public readonly Vector3 Position = position;
        public float HeightBlendStart = time - k_DefaultBlendDuration;
        public float HeightBlendEnd = time + k_DefaultBlendDuration;

        public float GetPositionWeight(float time) =>
            Covers(time) ? Spans.Progress(Time, time < Time ? BlendStart : BlendEnd, time) : 0;

        public float GetHeightWeight(float time) =>
            CoversHeight(time) ? Spans.Progress(Time, time < Time ? HeightBlendStart : HeightBlendEnd, time) : 0;

        internal bool CoversHeight(float time) => HeightBlendStart < time && time < HeightBlendEnd;
    }
}
