using System.Numerics;

namespace Platform;

/// <summary>
/// How a body is bent: each bone's turn against its parent, and the place of the hips. All turns at rest make a body
/// that stands straight with hanging arms, looking along z.
/// </summary>
public sealed class Pose
{
    public const int BoneCount = 21;

    private static readonly sbyte[] parents = [-1, 0, 0, 1, 2, 3, 4, 0, 7, 8, 9, 8, 8, 11, 12, 13, 14, 15, 16, 5, 6];

    /// <summary>Parents first, so that one pass can carry places down the body.</summary>
    private static readonly byte[] order = [0, 1, 2, 3, 4, 5, 6, 19, 20, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18];

    /// <summary>From the parent's joint to the own one, in metres, for a body of 1.80 m.</summary>
    private static readonly Vector3[] offsets =
    [
        new(0, 0.97f, 0),
        new(-0.092f, -0.035f, 0), new(0.092f, -0.035f, 0),
        new(0, -0.435f, 0), new(0, -0.435f, 0),
        new(0, -0.415f, 0), new(0, -0.415f, 0),
        new(0, 0.11f, -0.005f), new(0, 0.15f, 0), new(0, 0.265f, -0.01f), new(0, 0.09f, 0.012f),
        new(-0.03f, 0.205f, 0), new(0.03f, 0.205f, 0),
        new(-0.155f, 0, -0.005f), new(0.155f, 0, -0.005f),
        new(0, -0.285f, 0), new(0, -0.285f, 0),
        new(0, -0.255f, 0), new(0, -0.255f, 0),
        new(0, -0.06f, 0.125f), new(0, -0.06f, 0.125f),
    ];

    public static readonly Vector3 StandingHips = offsets[0];

    public readonly Quaternion[] Turns = new Quaternion[BoneCount];

    public Vector3 Hips;

    /// <summary>How far the whole figure has gone since the clip's start, and turned, in radians; for whoever moves it.</summary>
    public Vector3 Travel;
    public float TravelHeading;

    public Pose() => Reset();

    public ref Quaternion this[Bone bone] => ref Turns[(int)bone];

    public static int ParentOf(int bone) => parents[bone];

    public static Vector3 OffsetOf(Bone bone) => offsets[(int)bone];

    public void Reset()
    {
        Array.Fill(Turns, Quaternion.Identity);
        Hips = StandingHips;
        (Travel, TravelHeading) = (Vector3.Zero, 0);
    }

    public void CopyFrom(Pose other)
    {
        other.Turns.CopyTo(Turns, 0);
        Hips = other.Hips;
    }

    /// <summary>The bone's joint and turn in the figure's own space.</summary>
    public (Vector3 Position, Quaternion Rotation) PlaceOf(Bone bone)
    {
        if (bone == Bone.Hips)
            return (Hips, Turns[0]);
        (Vector3 position, Quaternion rotation) = PlaceOf((Bone)parents[(int)bone]);
        return (position + Vector3.Transform(offsets[(int)bone], rotation), rotation * Turns[(int)bone]);
    }

    /// <summary>The same for all bones at once.</summary>
    public void PlaceAll(Span<Vector3> positions, Span<Quaternion> rotations)
    {
        positions[0] = Hips;
        rotations[0] = Turns[0];
        foreach (byte bone in order.AsSpan(1))
        {
            int parent = parents[bone];
            positions[bone] = positions[parent] + Vector3.Transform(offsets[bone], rotations[parent]);
            rotations[bone] = rotations[parent] * Turns[bone];
        }
    }

    /// <summary>Moves towards another pose on the bones of a mask.</summary>
    public void BlendTowards(Pose other, float share, BodyMask mask)
    {
        for (int bone = 0; bone < BoneCount; bone++)
        {
            if (mask.Has(bone))
                Turns[bone] = Quaternion.Lerp(Turns[bone], other.Turns[bone], share);
        }
        if (mask.Has(0))
            Hips = Vector3.Lerp(Hips, other.Hips, share);
    }

    /// <summary>Bends a leg so that its end comes to a point of the figure's space, the knee towards the pole.</summary>
    public void Reach(Bone upper, Bone lower, Bone end, Vector3 target, Vector3 pole) =>
        Fold(upper, lower, end, target, pole, jointSide: 1);

    /// <summary>The same for an arm, whose elbow is at the back of its bones.</summary>
    public void ReachWithArm(Bone upper, Bone lower, Bone end, Vector3 target, Vector3 pole) =>
        Fold(upper, lower, end, target, pole, jointSide: -1);

    /// <summary>Gives a bone a turn of the figure's own space, whatever its parents do.</summary>
    public void TurnTo(Bone bone, Quaternion rotation) =>
        this[bone] = Quaternion.Normalize(Quaternion.Inverse(PlaceOf((Bone)parents[(int)bone]).Rotation) * rotation);

    private void Fold(Bone upper, Bone lower, Bone end, Vector3 target, Vector3 pole, int jointSide)
    {
        (Vector3 parent, Quaternion parentTurn) = PlaceOf((Bone)parents[(int)upper]);
        Vector3 root = parent + Vector3.Transform(offsets[(int)upper], parentTurn);
        float upperLength = offsets[(int)lower].Length(), lowerLength = offsets[(int)end].Length();
        Vector3 way = target - root;
        float distance = Math.Clamp(way.Length(), MathF.Abs(upperLength - lowerLength) + 0.01f,
            upperLength + lowerLength - 0.002f);
        Vector3 along = Rotations.Normalize(way);
        Vector3 side = Rotations.Normalize(pole - along * Vector3.Dot(pole, along));
        float cosine =
            (upperLength * upperLength + distance * distance - lowerLength * lowerLength) / (2 * upperLength * distance);
        float sine = MathF.Sqrt(MathF.Max(0, 1 - cosine * cosine));
        Vector3 middle = root + (along * cosine + side * sine) * upperLength;

        Quaternion upperTurn = Hanging(middle - root, side * jointSide);
        Quaternion lowerTurn = Hanging(root + along * distance - middle, side * jointSide);
        this[upper] = Quaternion.Normalize(Quaternion.Inverse(parentTurn) * upperTurn);
        this[lower] = Quaternion.Normalize(Quaternion.Inverse(upperTurn) * lowerTurn);
    }

    /// <summary>The turn that makes a hanging bone point along a direction, its front towards <paramref name="front"/>.</summary>
    private static Quaternion Hanging(Vector3 direction, Vector3 front)
    {
        Vector3 up = -Rotations.Normalize(direction);
        Vector3 forward = Rotations.Normalize(front - up * Vector3.Dot(front, up));
        return Rotations.Look(forward, up);
    }
}
