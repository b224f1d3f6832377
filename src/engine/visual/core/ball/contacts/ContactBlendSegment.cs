/*
 * Bends the ball's flight between a start and an end time so that it meets given points.
 * GetPosition treats a linear segment as a straight line between its two ends and sends the other
 * types to GetPos. That method takes the path underneath from GetBlendedPosition and adds an
 * offset which grows or fades with progress. The path underneath is the physics flight, or the
 * segment passed in as long as its own range covers the time.
 */
namespace VisualEngine;

/// <summary>One bend of the ball's path. With a contact time it leads into the contact and out again.</summary>
public sealed class ContactBlendSegment(float start, float end, ContactBlendPosition? startPos, ContactBlendPosition? endPos,
    Quaternion startRot, Quaternion endRot, BallTimeline ballTimeline)
    : IComparable<ContactBlendSegment>, IEquatable<ContactBlendSegment>
{
    public enum blendType { linear = 0, into = 1, outof = 2, both = 3 }

    public static bool DebugDraw;

    public float m_startTime = start;

    /// <summary>0 or less for none.</summary>
    public float m_contactTime;
    public float m_endTime = end;
    public ContactBlendPosition? m_startPosition = startPos;
    public ContactBlendPosition? m_endPosition = endPos;
    public Quaternion m_startRotation = startRot;
    public Quaternion m_endRotation = endRot;
    public float m_fakeCurveStartTime;
    public float m_fakeCurveEndTime;

    /// <summary>Between these the flight under the blend is drawn straight.</summary>
    public float m_lerpStartTime;
    public float m_lerpEndTime;
    public readonly BallTimeline m_ballTimeline = ballTimeline;
    public blendType m_blendType = blendType.linear;

    /// <summary>From the flight to the contact, at the contact's time.</summary>
    public Vector3 m_intoOffset;
    public bool m_usePhysicsTimeline = true;
    public bool m_isTimedBlend;
    public bool IsActionAssociated;

    /// <summary>
    /// A missing end counts as the origin, so a linear segment needs both ends to give a meaningful
    /// line.
    /// </summary>
    private Vector3 StartPoint => m_startPosition?.GetPosition() ?? Vector3.Zero;
    private Vector3 EndPoint => m_endPosition?.GetPosition() ?? Vector3.Zero;

    public bool TimeInRange(float time) => m_startTime <= time && time <= m_endTime;

    /// <summary>
    /// Both bounds are excluded, so while they are left at 0 the window is empty and the flight is
    /// followed as it is.
    /// </summary>
    public bool UseLerpAtTime(float time) => m_lerpStartTime < time && time < m_lerpEndTime;

    public bool UseFakeCurveAtTime(float time) => m_fakeCurveStartTime < time && time < m_fakeCurveEndTime;

    /// <summary>
    /// True when the window from st to et cuts something off the segment: for a segment from 2 to
    /// 5, a window from 3 to 6 loses the first second.
    /// </summary>
    public bool ShouldBeThresholded(float st, float et) => st > m_startTime || et < m_endTime;

    public Vector3 GetPosition(float time, ContactBlendSegment? segmentToBlendWith)
    {
        if (m_blendType == blendType.linear)
            return Vector3.Lerp(StartPoint, EndPoint, Spans.Progress(m_startTime, m_endTime, time));
        // The offset can push the ball below the ground, so the height is held at the ball's
        // radius or more. GetPos itself returns the height without this limit.
        Vector3 position = GetPos(time, segmentToBlendWith);
        return position with { Y = MathF.Max(position.Y, MatchConst.k_BallRadius) };
    }

    public Vector3 GetPos(float time, ContactBlendSegment? segmentToBlendWith)
    {
        // During the drop the ball is wholly on the line from hand to foot, so no flight and no
        // offset are mixed in.
        if (m_startPosition is HandToKickContactPosition drop && drop.InTime(time))
            return drop.GetPosition(time);

        // A contact splits the segment into two halves with a progress of their own. With start 2,
        // contact 3 and end 5, time 2.5 is halfway in and time 4 is halfway out. The contact time
        // itself belongs to the second half.
        bool hasContact = m_contactTime > 0, isLeadingIn = !hasContact || time < m_contactTime;
        float from = isLeadingIn ? m_startTime : m_contactTime, to = isLeadingIn && hasContact ? m_contactTime : m_endTime;
        float progress = Spans.Progress(from, to, time);
        Vector3 under = UseLerpAtTime(time)
            ? Vector3.Lerp(GetBlendedPosition(from, segmentToBlendWith), GetBlendedPosition(to, segmentToBlendWith), progress)
            : GetBlendedPosition(time, segmentToBlendWith);
        // The gap between the unblended position and the physics flight at the start, fading as
        // progress rises, so the ball leaves from where it was and ends on the flight.
        Vector3 fromHand =
            (1 - progress) * (Unblended(m_startTime) - m_ballTimeline.PhysicsBallPathTimeline.Position(m_startTime));
        Vector3 toContact = GetContactOffset(progress, isLeadingIn);
        // The switch binds tighter than the plus, so it chooses only the offset that is laid on
        // the path underneath.
        return under + m_blendType switch
        {
            blendType.into => progress * m_intoOffset,
            blendType.both when m_startPosition is HandToKickContactPosition => toContact + fromHand,
            blendType.both => toContact - GetBaseOffset(time, progress, isLeadingIn, segmentToBlendWith),
            _ => fromHand,
        };
    }

    /// <summary>What this blend is laid over: the blend before it while that lasts, else the flight.</summary>
    public Vector3 GetBlendedPosition(float time, ContactBlendSegment? segmentToBlendWith) =>
        segmentToBlendWith?.TimeInRange(time) == true
            ? segmentToBlendWith.GetPos(time, null)
            : m_ballTimeline.PhysicsBallPathTimeline.Position(time);

    /// <summary>
    /// Rises to the full offset on the way in and falls from it on the way out. Both halves give
    /// the whole of m_intoOffset at the contact, so the ball does not jump there.
    /// </summary>
    public Vector3 GetContactOffset(float progress, bool blendIn) => m_intoOffset * (blendIn ? progress : 1 - progress);

    /// <summary>
    /// Weighted like the contact offset, and zero wherever the unblended path and the path
    /// underneath agree.
    /// </summary>
    public Vector3 GetBaseOffset(float time, float progress, bool blendIn, ContactBlendSegment? segmentToBlendWith) =>
        (Unblended(time) - GetBlendedPosition(time, segmentToBlendWith)) * (blendIn ? progress : 1 - progress);

    /// <summary>
    /// Equal times would divide by zero, so they give no velocity. Ends 3 apart in a time of 0.5
    /// give a speed of 6.
    /// </summary>
    public Vector3 GetVelocity() => m_endTime == m_startTime ? Vector3.Zero : (EndPoint - StartPoint) / (m_endTime - m_startTime);

    public Quaternion GetRotation(float time) =>
        Rotations.Blend(m_startRotation, m_endRotation, Spans.Progress(m_startTime, m_endTime, time));

    /// <summary>
    /// Sorts by start time; a null argument throws.
    /// </summary>
    public int CompareTo(ContactBlendSegment? other) => m_startTime.CompareTo(other!.m_startTime);

    /// <summary>
    /// The start time alone decides, so two segments that start together are equal even if their
    /// ends differ.
    /// </summary>
    public bool Equals(ContactBlendSegment? other) => m_startTime == other?.m_startTime;

    public override string ToString()
    {
        string type = Enum.GetName(m_blendType)?.ToUpperInvariant() ?? "?UNKNOWN?";
        return FormattableString.Invariant(
            $"ContactBlend - {type}  Start:{m_startTime:F3}, Contact:{m_contactTime:F3}, End:{m_endTime:F3}");
    }

    private Vector3 Unblended(float time) => m_ballTimeline.GetPosition(time, considerBlending: false);
}
