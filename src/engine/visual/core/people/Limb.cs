/*
 * Models a body as rounded bars fixed to bones, so that the gap between two bodies comes down to
 * distances between line segments. EndsIn puts a bar's ends into the world from a skeleton's
 * current pose, and Between takes two such pairs of ends. Neither applies the radius, so callers
 * must allow for it.
 */
using System.Collections.Immutable;

namespace VisualEngine;

/// <summary>A piece of a body as a rounded bar, in the frame of its bone and for a man of usual size.</summary>
public readonly record struct Limb(Bone Bone, Vector3 From, Vector3 To, float Radius)
{
    /// <summary>
    /// Mirroring swaps only the bone, which works because each offset here has X = 0. Union
    /// compares by value, so a limb whose bone is its own other side enters once.
    /// </summary>
    private static readonly Limb[] rightAndMiddle =
    [
        new(Bone.RightFoot, new(0, -0.045f, -0.025f), new(0, -0.047f, 0.125f), 0.038f),
        new(Bone.RightToes, new(0, 0.005f, 0), new(0, 0.005f, 0.05f), 0.03f),
        new(Bone.RightLowerLeg, default, new(0, -0.38f, 0), 0.05f),
        new(Bone.RightUpperLeg, default, new(0, -0.38f, 0), 0.07f),
        new(Bone.RightUpperArm, default, new(0, -0.27f, 0), 0.045f),
        new(Bone.RightLowerArm, default, new(0, -0.25f, 0), 0.035f),
        new(Bone.RightHand, default, new(0, -0.15f, 0), 0.018f),
        new(Bone.Hips, default, default, 0.1f),
        new(Bone.Spine, new(0, -0.1f, 0), new(0, 0.2f, 0), 0.11f),
        new(Bone.Chest, default, new(0, 0.15f, 0), 0.115f),
        new(Bone.Head, new(0, 0.07f, 0), new(0, 0.11f, 0), 0.095f),
    ];

    /// <summary>All that a body is made of.</summary>
    public static readonly ImmutableArray<Limb> All =
        [.. rightAndMiddle.Union(rightAndMiddle.Select(static limb => limb with { Bone = limb.Bone.OtherSide() }))];

    public (Vector3 From, Vector3 To) EndsIn(Skeleton body, float size)
    {
        (Vector3 joint, Quaternion turn) = (body.WorldPosition(Bone), body.WorldRotation(Bone));
        return (joint + Vector3.Transform(From * size, turn), joint + Vector3.Transform(To * size, turn));
    }

    /// <summary>From a straight line with ends to another, where they are nearest.</summary>
    public static Vector3 Between((Vector3 From, Vector3 To) one, (Vector3 From, Vector3 To) other)
    {
        // The result runs from the point on one to the point on the other. With one from (0,0,0)
        // to (1,0,0) and other from (3,0,0) to (3,2,0), share comes to 3, is clamped to 1, and the
        // result is (2,0,0).
        Vector3 way = one.To - one.From, otherWay = other.To - other.From, apart = one.From - other.From;
        // The tiny addition keeps the divisions below finite for a bar whose ends coincide, as at
        // the hips.
        float length = way.LengthSquared() + 1e-9f, otherLength = otherWay.LengthSquared() + 1e-9f;
        float along = Vector3.Dot(way, otherWay), ahead = Vector3.Dot(way, apart), otherAhead = Vector3.Dot(otherWay, apart);
        float square = length * otherLength - along * along;
        // Parallel lines have no single nearest pair, so the search starts at the first end.
        float share = square > 1e-9f ? Math.Clamp((along * otherAhead - ahead * otherLength) / square, 0, 1) : 0;
        float otherShare = Math.Clamp((along * share + otherAhead) / otherLength, 0, 1);
        // Clamping otherShare may have moved that point, so the nearest share is worked out again
        // for it.
        share = Math.Clamp((along * otherShare - ahead) / length, 0, 1);
        return other.From + otherWay * otherShare - one.From - way * share;
    }
}
