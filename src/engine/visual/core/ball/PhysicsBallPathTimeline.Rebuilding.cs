using static VisualEngine.TravelSection;

namespace VisualEngine;

// A clip seldom meets the ball exactly where the simulation touched it, so the flights are bent to the clip.
public sealed partial class PhysicsBallPathTimeline
{
    private const float LongestFlight = 6;

    /// <summary>Moves a touch in time and place.</summary>
    /// <param name="newEndTime">When above 0, the touch lasts so long and swallows the flights until then.</param>
    public void AdjustWithNewPositionAtTime(float oldEntryTime, float newEntryTime, Vector3 newPositon, float newEndTime)
    {
        (int index, TravelSection? next) = MakeRoomForTouch(oldEntryTime, newEntryTime, newEndTime);
        int before = Math.Max(index - 1, 0);
        TravelSection previous = ballTravel[before], current = ballTravel[index];

        TravelSection? arriving = Rebuilt(previous, CreationSource.AdjustNewPosition, CalculatePhysicalBallTrajectory(
            previous, previous.StartPosition, newPositon, previous.StartTime, current.StartTime, newEntryTime));
        TravelSection? leaving = WithNewStart(current, CreationSource.AdjustNewPosition, newPositon, newEntryTime, next);
        if (arriving != null)
        {
            arriving.EndModified = true;
            ballTravel[before] = arriving;
        }
        ballTravel[index] = leaving ?? ballTravel[index];
        VisualEngineManager.instance?.BallTimelineUpdated(oldEntryTime);
        arriving?.UpdateRotations(this);
        leaving?.UpdateRotations(this);
    }

    /// <summary>Moves a touch in time and height only, for a flight that may be on screen already.</summary>
    /// <param name="newHeight">0 or less keeps the height at which the ball arrives.</param>
    public void AdjustWithNewHeightAtTime(float oldEntryTime, float newEntryTime, float newHeight, float newEndTime)
    {
        (int index, TravelSection? next) = MakeRoomForTouch(oldEntryTime, newEntryTime, newEndTime);
        TravelSection previous = ballTravel[Math.Max(index - 1, 0)], current = ballTravel[index];

        Vector3 touch = PositionOn(previous, newEntryTime);
        if (newHeight > 0)
        {
            float now = VisualEngineManager.ShownTime;
            if (previous.StartTime < now && now < current.StartTime)
                previous.AddOffset(new HeightOffsetSection(now, current.StartTime, newHeight - touch.Y));
            touch.Y = newHeight;
        }
        TravelSection? leaving = WithNewStart(current, CreationSource.AdjustNewHeight, touch, newEntryTime, next);
        ballTravel[index] = leaving ?? current;
        VisualEngineManager.instance?.BallTimelineUpdated(oldEntryTime);
        previous.UpdateRotations(this);
        leaving?.UpdateRotations(this);
    }

    /// <summary>Lets every flight start where a bent one before it now ends.</summary>
    public void FixBlends()
    {
        for (int i = 1; i < ballTravel.Count - 1; i++)
        {
            TravelSection previous = ballTravel[i - 1], current = ballTravel[i];
            if (!previous.EndModified || current.StartModified)
                continue;
            float start = current.StartTime;
            // Where it was bent to, even if somebody carries it: his kick leaves from the foot, not from the chest.
            Vector3 joint = PositionInFlight(start, previous.GetSectionAtTime(start), applyPreserved: true);
            if (WithNewStart(current, CreationSource.FixBlends, joint, start, ballTravel[i + 1]) is not { } joined)
                continue;
            ballTravel[i] = joined;
            VisualEngineManager.instance?.BallTimelineUpdated(start);
            joined.UpdateRotations(this);
        }
    }

    public void RemoveSegmentsBeingOverwritten(float startTime, float endTime) =>
        RemoveFlights(start => startTime < start && start < endTime);

    /// <summary>Keeps the flight's bounces, each moved by its share of the change. Collisions stay where they were.</summary>
    public List<CurveSection> CalculatePhysicalBallTrajectory(TravelSection sectionToRecalculate, Vector3 startPosition,
        Vector3 target, float startTime, float oldEndTime, float newEndTime)
    {
        List<CurveSection> old = sectionToRecalculate.Curves, rebuilt = [];
        float oldStartTime = sectionToRecalculate.StartTime;
        Vector3 startOffset = startPosition - PositionOn(sectionToRecalculate, oldStartTime);
        Vector3 endOffset = target - PositionOn(sectionToRecalculate, oldEndTime);

        (Vector3 from, float fromTime) = (startPosition, startTime);
        for (int i = 1; i <= old.Count && fromTime <= newEndTime; i++)
        {
            float fraction = i < old.Count ? (old[i].StartTime - oldStartTime) / (oldEndTime - oldStartTime) : 1;
            bool isLast = !(fraction < 1);
            (Vector3 to, float toTime) = (target, newEndTime);
            if (!isLast)
            {
                Vector3 offset = Vector3.Lerp(startOffset, endOffset, Spans.Clamp01(fraction));
                to = old[i].Collision ? old[i].StartPosition : old[i].StartPosition + offset;
                toTime = startTime + (newEndTime - startTime) * fraction;
            }
            rebuilt.Add(CalculateNewCurveSection(from, to, fromTime, toTime, toTime - fromTime, old[i - 1], i - 1));
            if (isLast)
                break;
            (from, fromTime) = (to, toTime);
        }
        return rebuilt;
    }

    /// <summary>Solves for the speed that reaches the target after the duration, under the old piece's forces.</summary>
    public static CurveSection CalculateNewCurveSection(Vector3 startPosition, Vector3 target, float startTime, float endTime,
        float duration, CurveSection oldSection, int index)
    {
        Vector3 start = startPosition with { Y = MathF.Max(startPosition.Y, k_Radius) }, force = oldSection.Force;
        // A ball that waits through a change of men lies there; an arc of that length would leave the stadium.
        bool waits = duration > LongestFlight;
        if (waits)
            start.Y = k_Radius;
        float slowed = oldSection.SlowedTime(duration);
        Vector3 velocity = (target - force * (0.5f * slowed * slowed) - start) / slowed;
        bool rolls = waits || start.Y <= 0.12f && oldSection.StartVelocity.Y <= 0.1f && force.Y <= 0.1f;
        velocity.Y = rolls ? 0 : (MathF.Max(target.Y, k_Radius) - 0.5f * force.Y * duration * duration - start.Y) / duration;
        if (!float.IsFinite(velocity.X))
            velocity = Vector3.Zero;
        return new CurveSection(startTime, start, velocity, force, oldSection.StartRotation, oldSection.Friction, index,
            oldSection.DrawTrajectory, oldSection.Collision, oldSection.Person);
    }

    /// <summary>Gives the flight that leaves the touch, and the one at whose start it must end, if there is one yet.</summary>
    private (int Index, TravelSection? Next) MakeRoomForTouch(float oldEntryTime, float newEntryTime, float newEndTime)
    {
        int index = TravelIndexAtTime(oldEntryTime), next = index + 1;
        RemoveSegmentsBeingOverwritten(ballTravel[index].StartTime, newEntryTime);
        if (newEndTime > 0)
        {
            RemoveSegmentsBeingOverwritten(ballTravel[index].StartTime, newEndTime);
            next = Math.Max(next, TravelIndexAtTime(newEndTime));
        }
        return (index, next < ballTravel.Count ? ballTravel[next] : null);
    }

    private TravelSection? WithNewStart(TravelSection flight, CreationSource source, Vector3 start,
        float time, TravelSection? next)
    {
        if (next == null)
            return null;
        TravelSection? rebuilt = Rebuilt(flight, source,
            CalculatePhysicalBallTrajectory(flight, start, next.StartPosition, time, next.StartTime, next.StartTime));
        rebuilt?.StartModified = true;
        return rebuilt;
    }

    /// <summary>None without curves: every query needs one, so the old flight then has to stay.</summary>
    private static TravelSection? Rebuilt(TravelSection flight, CreationSource source, List<CurveSection> curves)
    {
        if (curves.Count == 0)
            return null;
        var rebuilt = new TravelSection(flight) { Source = source };
        rebuilt.Curves.AddRange(curves);
        return rebuilt;
    }

    private Vector3 PositionOn(TravelSection flight, float time) => Position(time, flight.GetSectionAtTime(time));
}
