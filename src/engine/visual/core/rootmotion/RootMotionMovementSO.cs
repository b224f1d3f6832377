/*
 * Works out where a clip's root has got to, and how far it has turned, from sections of sampled
 * motion that the constructor sorts by start time. TryGetOffsetForTime walks those sections and
 * sums their offsets, headings and covered time. The other two queries build on it:
 * GetRelativeOffsetAtTime fits the clip to a known place at a pivot time, and
 * TryGetRootMotionStartPositionToReachGivenPositionAtTime works back from a place to be reached.
 */
using Offset = VisualEngine.RootMotionMovementSection.Offset;

namespace VisualEngine;

/// <summary>The way of a clip's root over the ground. Clips play on the spot; this is what carries the figure.</summary>
public sealed partial class RootMotionMovementSO
{
    /// <summary>Time that no section covers is run straight ahead.</summary>
    private static readonly Vector3 s_UncoveredVelocity = new(0, 0, 6);

    private static readonly Comparer<RootMotionMovementSection> s_RootMotionMovementSectionComparer =
        Comparer<RootMotionMovementSection>.Create(static (a, b) => a.StartTime.CompareTo(b.StartTime));

    public Curve m_FootPlacementCurve = new();
    public float BlendInLength = 0.1f;
    public float BlendOutLength = 0.1f;

    private readonly RootMotionMovementSection[] m_Sections;

    public RootMotionMovementSO(params RootMotionMovementSection[] sections) =>
        m_Sections = [.. sections.Order(s_RootMotionMovementSectionComparer)];

    public float BlendIn => BlendInLength * VisualEngineVariables.AnimationBlendMultiplier;

    public float BlendOut => BlendOutLength * VisualEngineVariables.AnimationBlendMultiplier;

    public Curve FootPlacementCurve => m_FootPlacementCurve;

    public bool HasSections() => m_Sections.Length > 0;

    /// <summary>How far the root has come from the clip's start. Between and after sections it keeps its velocity.</summary>
    public bool TryGetOffsetForTime(
        float time, out Vector3 position, out Quaternion rotation, out float durationOfAppliedOffsets, bool mirrored)
    {
        // Mirroring flips x and, further down, the sign of the heading, so a turn of 30 degrees
        // becomes one of -30.
        var mirror = new Vector3(mirrored ? -1 : 1, 1, 1);
        (position, durationOfAppliedOffsets) = (Vector3.Zero, 0);
        float heading = 0;
        float? previousEnd = null;
        Vector3 velocity = Vector3.Zero;
        foreach (RootMotionMovementSection section in m_Sections)
        {
            // The sections are sorted, so none after this one can have begun either.
            if (section.StartTime > time)
                break;
            // Minus binds tighter than ??, so the gap is 0 until a section has set previousEnd,
            // and time before the first section stays uncounted. With sampled sections 1 to 2 and
            // 3 to 4, time 3.5 gives 1 + (1 + 0.5) = 2.5 seconds covered.
            float gap = section.StartTime - previousEnd ?? 0;
            bool isInside = time <= section.EndTime;
            Offset offset = isInside
                ? section.GetOffset(time - section.StartTime)
                : new Offset(section.TotalPositionOffset, section.TotalRotationOffset);
            position += velocity * gap + offset.Position * mirror;
            heading += mirror.X * HeadingRadians(offset.Rotation);
            durationOfAppliedOffsets += gap + MathF.Min(time, section.EndTime) - section.StartTime;
            if (isInside)
            {
                rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, heading);
                return true;
            }
            // A section without movements has no velocity to go on with, so the earlier end and
            // velocity stay in force.
            if (section.Movements.Count > 0)
                (previousEnd, velocity) = (section.EndTime, section.GetLastMovementVelocity() * mirror);
        }
        float beyond = time - previousEnd ?? 0;
        position += velocity * beyond;
        durationOfAppliedOffsets += beyond;
        rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, heading);
        // False when no section has begun by this time; a time exactly on a section's start has
        // already returned true above.
        return durationOfAppliedOffsets > 0;
    }

    /// <summary>Where the root is at one time, when at another it has a given offset and heading in degrees.</summary>
    public Offset GetRelativeOffsetAtTime(
        float pivotAroundTime, float requestedTime, bool mirrored, Vector3 basePos, float baseRot)
    {
        (Vector3 position, Quaternion rotation) = new Offset(basePos, baseRot);
        if (pivotAroundTime > 0 && TryGetOffsetForTime(pivotAroundTime, out Vector3 way, out Quaternion turn, out _, mirrored))
        {
            // Takes back the way and turn made up to the pivot, which leaves the state at the
            // clip's start.
            position -= way;
            rotation *= Quaternion.Inverse(turn);
        }
        if (TryGetOffsetForTime(requestedTime, out way, out turn, out float covered, mirrored))
        {
            // Must come before the clip's turn is multiplied in, because the way is laid out from
            // the heading at the clip's start. If the first section starts at 1, time 1.5 has 0.5
            // covered, and the other second adds 6 along z.
            position = Vector3.Transform(position + way + s_UncoveredVelocity * (requestedTime - covered), rotation);
            rotation *= turn;
        }
        else
        {
            position += s_UncoveredVelocity * requestedTime;
        }
        // float.Epsilon is the smallest positive float, so the first test catches a length of
        // zero, which Normalize would divide by.
        bool isBroken = rotation.Length() < float.Epsilon || float.IsNaN(rotation.X);
        return new Offset(position, isBroken ? Quaternion.Identity : Quaternion.Normalize(rotation));
    }

    /// <summary>
    /// Subtracts the clip's way, turned to the player's rotation and without its height. To be at
    /// (10, 0, 0) facing +x after a way of 3 along z, he starts at (7, 0, 0). Where no section has
    /// begun, it returns false with the given position and a duration of 0.
    /// </summary>
    public bool TryGetRootMotionStartPositionToReachGivenPositionAtTime(float time, Quaternion playerRotation,
        Vector3 playerPositionAtTime, out Vector3 rootMotionStartPosition, out float appliedRootMotionDuration)
    {
        if (!TryGetOffsetForTime(time, out Vector3 way, out _, out appliedRootMotionDuration, mirrored: false))
        {
            (rootMotionStartPosition, appliedRootMotionDuration) = (playerPositionAtTime, 0);
            return false;
        }
        rootMotionStartPosition = playerPositionAtTime - Vector3.Transform(way with { Y = 0 }, playerRotation);
        return true;
    }

    /// <summary>
    /// Measures where +z ends up on the ground, so tilt is dropped; the result lies between -π and
    /// π, with +x at π/2.
    /// </summary>
    private static float HeadingRadians(Quaternion rotation)
    {
        Vector3 forward = Vector3.Transform(Vector3.UnitZ, rotation);
        return MathF.Atan2(forward.X, forward.Z);
    }
}
