using System.Numerics;
using Platform;

namespace Content;

/// <summary>
/// A full kick with the right foot from a standing start: a step, the wind-up, the contact, the
/// follow-through, and back to standing.
/// </summary>
public static class KickMovement
{
    public const float Length = 1.3f;
    public const float ContactSeconds = 0.53f;

    /// <summary>Where the ball must lie, seen from where the kick begins.</summary>
    public static readonly Vector3 BallPlace = new(0.10f, 0.11f, 1.02f);

    private const float End = 1.15f;

    private static readonly Steps standingFoot = new(-1, 0.10f,
        new(0, 0.10f, -0.125f, 0.095f, -12), new(0.34f, 0.98f, -0.13f, 0.86f, -4), new(1.22f, 9, -0.125f, End + 0.095f, -12));

    // The kicking foot, over the ground.
    private static readonly Track x = new((0, 0.125f), (0.24f, 0.125f), (0.41f, 0.17f), (ContactSeconds, 0.10f),
        (0.68f, -0.04f), (1.02f, 0.125f));
    private static readonly Track y = new((0, 0.025f), (0.22f, 0.030f), (0.41f, 0.52f),
        (ContactSeconds, 0.075f), (0.70f, 0.72f), (0.84f, 0.48f), (1.02f, 0.025f));
    private static readonly Track z = new((0, 0.135f), (0.22f, 0.135f), (0.39f, -0.02f),
        (ContactSeconds, 0.93f), (0.70f, 1.80f), (0.84f, 1.62f), (1.02f, End + 0.135f));
    private static readonly Track pitch = new((0, 0), (0.14f, 0), (0.25f, 45), (0.41f, 105),
        (ContactSeconds, 38), (0.70f, -38), (0.86f, -25), (1.02f, 0));

    private static readonly Track travel = new((0, 0), (0.30f, 0.42f), (ContactSeconds, 0.82f), (0.80f, 1.02f), (1.20f, End));
    private static readonly Track drop = new((0, 0.022f), (0.36f, 0.085f), (ContactSeconds, 0.075f),
        (0.72f, 0.045f), (1.05f, 0.05f), (Length, 0.022f));
    private static readonly Track pelvis = new((0, 0), (0.40f, 28), (ContactSeconds, -6), (0.70f, -30), (1.10f, -4), (Length, 0));
    private static readonly Track lean = new((0, 2), (0.40f, -9), (ContactSeconds, 9), (0.72f, 20), (1.05f, 8), (Length, 2));
    private static readonly Track leftArmOut = new((0, 10), (0.40f, 78), (ContactSeconds, 60), (0.72f, 28), (Length, 10));
    private static readonly Track leftArmForward = new((0, -4), (0.40f, -22), (ContactSeconds, 18), (0.72f, 46), (Length, -4));
    private static readonly Track rightArmOut = new((0, 10), (0.40f, 26), (ContactSeconds, 34), (0.72f, 52), (Length, 10));
    private static readonly Track rightArmForward = new((0, -4), (0.40f, 34), (ContactSeconds, -16), (0.72f, -48), (Length, -4));

    public static Clip Clip { get; } = Clip.Make("kick", Length, isLooping: false, (pose, share) => Bend(pose, share * Length));

    private static void Bend(Pose pose, float time)
    {
        pose.Travel = new Vector3(0, 0, travel.At(time));
        float turn = pelvis.At(time), bend = lean.At(time);
        // The body leans away from the kicking leg, over the standing foot.
        float aside = Loft.Rise(0.12f, 0.4f, time) * Loft.Rise(1.0f, 0.7f, time);
        pose.Hips += new Vector3(-0.07f * aside, -drop.At(time), -0.01f);
        pose[Bone.Hips] = Euler(bend * 0.3f, turn, 5 * aside);
        pose[Bone.Spine] = Euler(bend * 0.4f, -turn * 0.75f, 4 * aside);
        pose[Bone.Chest] = Euler(bend * 0.5f, -turn * 0.95f, 3 * aside);
        pose[Bone.Neck] = Euler(8, turn * 0.4f, -4 * aside);
        pose[Bone.Head] = Euler(16 * aside - 4, turn * 0.3f, -4 * aside);
        pose[Bone.LeftUpperArm] = Euler(-leftArmForward.At(time), 0, -leftArmOut.At(time));
        pose[Bone.RightUpperArm] = Euler(-rightArmForward.At(time), 0, rightArmOut.At(time));
        pose[Bone.LeftLowerArm] = Euler(-24, 12, 0);
        pose[Bone.RightLowerArm] = Euler(-34, -12, 0);
        standingFoot.Place(pose, time);
        Steps.Put(pose, 1, new Vector3(x.At(time), y.At(time), z.At(time)), pitch.At(time), 12 - 8 * aside);
    }

    private static Quaternion Euler(float x, float y, float z) => Rotations.FromEulerDegrees(new Vector3(x, y, z));
}
