/*
 * Holds root motion samples, each giving the whole offset since the section's start, and blends
 * between neighbours for times that fall between them. RootMotionMovementSO asks GetOffset while a
 * time is inside the section, and takes the totals and the last velocity once it is past. A
 * section may have no samples, in which case totals and velocity are zero.
 */
namespace VisualEngine;

/// <summary>A stretch of a clip in which the root moves, as samples relative to the stretch's start.</summary>
public sealed class RootMotionMovementSection(float startTime, float endTime, bool initialiseMovementsList)
{
    public readonly record struct RootMotionMovement(float SectionTime, Vector3 PositionOffset, Quaternion RotationOffset);

    public record struct Offset(Vector3 Position, Quaternion Rotation)
    {
        /// <summary>
        /// A NaN heading stands for no turn.
        /// </summary>
        public Offset(Vector3 position, float headingDegrees) : this(position, float.IsNaN(headingDegrees)
            ? Quaternion.Identity
            : Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(headingDegrees)))
        {
        }
    }

    private static readonly Comparer<RootMotionMovement> s_RootMotionMovementComparer =
        Comparer<RootMotionMovement>.Create(static (a, b) => a.SectionTime.CompareTo(b.SectionTime));

    private readonly float m_StartTime = startTime, m_EndTime = endTime;
    private readonly List<RootMotionMovement>? m_Movements = initialiseMovementsList ? [] : null;

    /// <summary>The movements come in the order of their times.</summary>
    public RootMotionMovementSection(float startTime, float endTime, IEnumerable<RootMotionMovement> movements)
        : this(startTime, endTime, initialiseMovementsList: false) => m_Movements = [.. movements];

    public IReadOnlyList<RootMotionMovement> Movements => (IReadOnlyList<RootMotionMovement>?)m_Movements ?? [];

    public float StartTime => m_StartTime;

    public float EndTime => m_EndTime;

    public Vector3 TotalPositionOffset => m_Movements is [.., var last] ? last.PositionOffset : Vector3.Zero;

    public Quaternion TotalRotationOffset => m_Movements is [.., var last] ? last.RotationOffset : Quaternion.Identity;

    public Offset GetOffset(float sectionTime)
    {
        // Past this check the time is at or before the last sample, so the search below finds
        // either an exact match or a later sample, and ~index is in range.
        if (m_Movements is not [.., var last] || sectionTime > last.SectionTime)
            return new Offset(Vector3.Zero, Quaternion.Identity);
        // The search needs samples in ascending time; the comparer looks at SectionTime alone, so
        // the probe's other fields may stay at their defaults.
        int index = m_Movements.BinarySearch(new RootMotionMovement { SectionTime = sectionTime }, s_RootMotionMovementComparer);
        if (index >= 0)
            return new Offset(m_Movements[index].PositionOffset, m_Movements[index].RotationOffset);

        RootMotionMovement next = m_Movements[~index];
        // Before the first sample the blend starts from no offset at time 0. With z 1 at 0.2 and z
        // 3 at 0.4, time 0.1 gives z 0.5 and time 0.3 gives z 2.
        RootMotionMovement before = ~index > 0 ? m_Movements[~index - 1] : new(0, Vector3.Zero, Quaternion.Identity);
        float share = (sectionTime - before.SectionTime) / (next.SectionTime - before.SectionTime);
        return new Offset(
            before.PositionOffset + (next.PositionOffset - before.PositionOffset) * share,
            Rotations.Blend(before.RotationOffset, next.RotationOffset, share));
    }

    /// <summary>
    /// Uses the last two samples, whose times must differ: z 1 at 0.2 and z 3 at 0.4 give 10 a
    /// second. A single sample is measured from the section's start.
    /// </summary>
    public Vector3 GetLastMovementVelocity() => m_Movements switch
    {
        [.., var before, var last] => (last.PositionOffset - before.PositionOffset) / (last.SectionTime - before.SectionTime),
        [var only] => only.PositionOffset / only.SectionTime,
        _ => Vector3.Zero,
    };
}
