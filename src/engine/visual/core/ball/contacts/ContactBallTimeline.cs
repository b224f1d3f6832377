/*
 * Keeps the segments that draw the ball off its flight, and answers for the times they cover.
 * BallTimeline asks AreWeBlendingToContact first and takes GetPosition only if a segment covers
 * the time. The lookups rely on the segments being ordered by start time. The time of the last
 * input and the list of listeners are static, so all timelines share them: the constructor
 * registers CleanupInput, AnnounceInput runs it, and Cleanup must be called to let go of a
 * timeline that is done.
 */
namespace VisualEngine;

/// <summary>Blends that bend the ball from its flight to a contact and back. Recorded clips and the editors write them.</summary>
public sealed class ContactBallTimeline
{
    public const float k_removeOnInterpretRange = 3;

    /// <summary>When the user last steered.</summary>
    public static float s_inputStartTime = -1;
    public static readonly List<Action> s_OnInputReceived = [];

    public readonly SortedQueue<ContactBlendSegment> m_segments = new();
    public readonly SortedQueue<ContactTimelinePoint> Contacts = new();
    public readonly List<debugSectionInput> debugSectionInputs = [];

    private readonly BallTimeline m_ballTimeline;

    public ContactBallTimeline(BallTimeline ballTimeline)
    {
        m_ballTimeline = ballTimeline;
        s_OnInputReceived.Add(CleanupInput);
    }

    public void AddSegment(ContactBlendSegment segment) => m_segments.Add(segment);

    /// <summary>Of two that cover the time, the later; -1 for none.</summary>
    public int GetSegmentIndexForTime(float time)
    {
        int index = m_segments.Count - 1;
        while (index >= 0 && !m_segments[index].TimeInRange(time))
            index--;
        return index;
    }

    public int GetSegmentIndexAtOrAfterTime(float time)
    {
        // The result is also the number of segments that start before the time, which is what
        // ChopStart passes on. Starts of 1, 2 and 4 with time 3 give 2. If none is left, it equals
        // Count and is no valid index.
        int index = 0;
        while (index < m_segments.Count && m_segments[index].m_startTime < time)
            index++;
        return index;
    }

    public bool AreWeBlendingToContact(float time) => GetSegmentIndexForTime(time) >= 0;

    public ContactBlendSegment? GetSegmentAtTime(float time) =>
        GetSegmentIndexForTime(time) is var index and >= 0 ? m_segments[index] : null;

    public ContactBlendSegment? GetSegment(float time) => GetSegmentAtTime(time);

    public Vector3 GetPosition(float time)
    {
        int index = GetSegmentIndexForTime(time);
        return index < 0
            ? m_ballTimeline.PhysicsBallPathTimeline.Position(time)
            : m_segments[index].GetPosition(time, index > 0 ? m_segments[index - 1] : null);
    }

    /// <summary>
    /// Between segments the last one answers; the test for an empty queue protects that access.
    /// </summary>
    public Vector3 GetVelocity(float time) =>
        m_segments.Count == 0 ? Vector3.Zero : (GetSegmentAtTime(time) ?? m_segments[^1]).GetVelocity();

    public Quaternion GetRotation(float time) => GetSegmentAtTime(time)?.GetRotation(time) ?? Quaternion.Identity;

    /// <summary>Lets the ball run before a player in straight steps, and swing to and fro if he is to seem to kick it.</summary>
    public void AddFollowPlayerBallPath(float startTime, float endTime, AnimationPlayerNode playerAnimNode,
        Vector3 offsetFromPlayer, float sampleTime, bool simulateFootKick, float footKickDistance, float footKickSpeed)
    {
        // With a step of 0 the time would never pass endTime, and the loop would add segments
        // without end.
        if (!(sampleTime > 0))
            return;
        float lastKick = 0;
        // Each time is computed from the step number, so rounding does not add up. From 10 to 11
        // in steps of 0.5, segments start at 10, 10.5 and 11, and the last ends at 11.5.
        for (int step = 0; startTime + step * sampleTime is var time && time <= endTime; step++)
        {
            float speed = playerAnimNode.GetRunVelocity(time).Length();
            // The absolute value keeps the swing in front of the player, and a faster run makes it
            // quicker.
            float kick = simulateFootKick ? MathF.Abs(MathF.Sin(time * speed * footKickSpeed) * footKickDistance) : 0;
            AddSegment(new ContactBlendSegment(time, time + sampleTime, Ahead(time, lastKick), Ahead(time + sampleTime, kick),
                Quaternion.Identity, Quaternion.Identity, m_ballTimeline));
            // The next segment starts with the kick this one ended on, so the ball does not jump
            // at the joint.
            lastKick = kick;
        }

        ContactBlendPosition Ahead(float time, float kick) => new(playerAnimNode.GetRunPosition(time)
            + Rotations.Normalize(playerAnimNode.GetRunVelocity(time)) * (offsetFromPlayer.Z + kick)
            + Vector3.UnitY * offsetFromPlayer.Y);
    }

    /// <summary>
    /// AddSection calls this with the start of a new flight, so that the last blend does not run on
    /// into it. It only shortens, and touches no earlier segment.
    /// </summary>
    public void setEndTime(float time)
    {
        if (m_segments.Count > 0 && m_segments[^1].m_endTime > time)
            m_segments[^1].m_endTime = time;
    }

    /// <summary>Those that belong to an event go with it instead.</summary>
    public void ChopEnd(float time) => RemoveAll(segment => !segment.IsActionAssociated && segment.m_startTime >= time);

    public void ChopStart(float time) => m_segments.RemoveFirstElements(GetSegmentIndexAtOrAfterTime(time));

    /// <summary>
    /// Input at 10 removes segments that start at 7.5 or 12 and keeps one that starts at 7. Unlike
    /// ChopEnd, it takes those of an event too.
    /// </summary>
    public void CleanupInput() => RemoveAll(segment => s_inputStartTime - segment.m_startTime < k_removeOnInterpretRange);

    public void Cleanup() => s_OnInputReceived.Remove(CleanupInput);

    /// <summary>The user's choice changes the play from the time on, so blends to the old contacts go.</summary>
    public static void AnnounceInput(float time)
    {
        // Must be set before the listeners run, as CleanupInput measures from it.
        s_inputStartTime = time;
        // A listener must not register or remove listeners, because ForEach throws when its list
        // changes under it.
        s_OnInputReceived.ForEach(static listener => listener());
    }

    public static Colour GetColorBySegment(ContactBlendSegment blend) => blend.m_blendType switch
    {
        ContactBlendSegment.blendType.linear => new Colour(1, 0, 0),
        ContactBlendSegment.blendType.into => new Colour(0, 0, 1),
        ContactBlendSegment.blendType.outof => new Colour(1, 0.92156863f, 0.015686275f),
        ContactBlendSegment.blendType.both => new Colour(1, 0, 1),
        _ => new Colour(0.5f, 0.5f, 0.5f),
    };

    public void DebugDrawContactTimeline(float startTime, float endTime, float increments)
    {
        if (!(increments > 0))
            return;
        for (int step = 0; startTime + step * increments is var time && time < endTime; step++)
        {
            // A line is drawn only if both its ends lie in a segment, so gaps between blends stay
            // empty.
            if (GetSegmentAtTime(time) is not { } first || GetSegmentAtTime(time + increments) is not { } second)
                continue;
            Vector3 end = GetPosition(time + increments);
            Debug.DrawLine(GetPosition(time), end, GetColorBySegment(first));
            Debug.DrawRay(end, Vector3.UnitY * 0.5f, GetColorBySegment(second));
        }
    }

    private void RemoveAll(Predicate<ContactBlendSegment> match)
    {
        // Runs backwards, so a removal does not shift the entries still to be tested.
        for (int i = m_segments.Count - 1; i >= 0; i--)
        {
            if (match(m_segments[i]))
                m_segments.RemoveAt(i);
        }
    }
}
