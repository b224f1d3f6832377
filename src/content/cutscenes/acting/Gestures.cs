using System.Numerics;
using Platform;

namespace Content;

/// <summary>
/// What arms and head say. Hands are placed from the middle of the shoulders, for the right arm: x out, y up, z ahead.
/// </summary>
internal static partial class Gestures
{
    private const int Left = -1, Right = 1;

    private static readonly Vector3 Shoulders = new(0, 0.205f, 0);
    private static readonly Vector3 ElbowDown = new(0.5f, -1, -0.3f), ElbowOut = new(1, -0.2f, -0.15f), ElbowBack =
        new(1, 0, -0.7f);

    public static void Wings(Pose pose, float seconds)
    {
        Lean(pose, -4, roll: 14 * MathF.Sin(seconds * 1.9f));
        Arms(pose, new(0.73f, 0.03f, -0.08f), new(0, -0.3f, -1));
    }

    public static void ArmsWide(Pose pose, float seconds)
    {
        Lean(pose, -12, head: -16);
        Arms(pose, new(0.68f, 0.14f + 0.02f * MathF.Sin(seconds * 3), 0.02f), new(0, -1, -0.6f));
    }

    public static void ArmsUp(Pose pose, float seconds)
    {
        Lean(pose, -6, head: -8);
        Arms(pose, new(0.38f, 0.42f + 0.06f * MathF.Sin(seconds * 8), 0.1f), ElbowOut);
    }

    public static void ThanksSky(Pose pose, float seconds)
    {
        Lean(pose, -8, head: -32);
        Arms(pose, new(0.3f, 0.47f + 0.02f * MathF.Sin(seconds * 2), 0.17f), ElbowOut);
    }

    public static void FistUp(Pose pose, float seconds) =>
        Arm(pose, Right, new(0.3f, 0.48f + 0.03f * MathF.Sin(seconds * 9), 0.12f), ElbowOut);

    public static void PumpsFists(Pose pose, float seconds)
    {
        float pull = MathF.Sin(seconds * 8);
        Lean(pose, 5 + 4 * pull, head: -14);
        Arms(pose, new(0.27f, -0.12f - 0.1f * pull, 0.3f - 0.04f * pull), ElbowDown);
    }

    /// <summary>Past the camera, so that the hand doesn't hide his face.</summary>
    public static void Points(Pose pose, float seconds) =>
        Arm(pose, Right, new(0.36f, -0.06f, 0.44f + 0.02f * MathF.Sin(seconds * 7)), ElbowDown);

    public static void ShowsName(Pose pose, float seconds)
    {
        Lean(pose, -3, head: 10);
        Arms(pose, new(0.22f, 0.2f + 0.04f * MathF.Sin(seconds * 7), -0.1f), new(1, 0.5f, 0.6f));
    }

    public static void Listens(Pose pose, float seconds)
    {
        Lean(pose, 6, roll: -7, head: -6);
        Arm(pose, Right, new(0.17f, 0.11f, 0.04f), new(1, -0.4f, 0.5f));
        Arm(pose, Left, new(0.22f, -0.41f, 0.04f), ElbowBack);
    }

    public static void Salutes(Pose pose, float seconds)
    {
        Lean(pose, -4, head: -6);
        Arm(pose, Right, new(0.19f, 0.19f, 0.14f), new(1, 0, 0.3f));
    }

    public static void Cradles(Pose pose, float seconds)
    {
        float swing = MathF.Sin(seconds * 4.4f);
        Lean(pose, 8, turn: 24 * swing, roll: 6 * swing, head: 12);
        Arm(pose, Right, new(-0.08f + 0.07f * swing, -0.2f, 0.27f), new(1, -0.7f, 0.2f));
        Arm(pose, Left, new(-0.06f - 0.07f * swing, -0.26f, 0.25f), new(1, -0.7f, 0.2f));
    }

    public static void ArmsFolded(Pose pose, float seconds)
    {
        Lean(pose, -6, head: -7 + 3 * MathF.Sin(seconds * 4));
        Arm(pose, Right, new(-0.07f, -0.17f, 0.19f), new(0.8f, -0.6f, 0.6f));
        Arm(pose, Left, new(-0.07f, -0.24f, 0.18f), new(0.8f, -0.6f, 0.6f));
    }

    public static void Claps(Pose pose, float seconds) => Arms(pose, new(Clap(seconds), -0.16f, 0.28f), ElbowDown);

    public static void Applauds(Pose pose, float seconds)
    {
        Lean(pose, -3, head: -8);
        Arms(pose, new(Clap(seconds), 0.36f, 0.3f), new(0.45f, -0.6f, 0.6f));
    }

    public static void Waves(Pose pose, float seconds) =>
        Arm(pose, Right, new(0.38f + 0.1f * MathF.Sin(seconds * 7), 0.38f, 0.14f), ElbowOut);

    /// <summary>For two who stand face to face, 0.8 m apart.</summary>
    public static void HighTen(Pose pose, float seconds) =>
        Arms(pose, new(0.24f, 0.34f, 0.12f + 0.24f * MathF.Sin(MathF.Min(seconds * 3.2f, MathF.PI))), ElbowDown);

    /// <summary>For two who stand face to face, 0.35 m apart and a head's width aside.</summary>
    public static void Embraces(Pose pose, float seconds)
    {
        Lean(pose, 5, roll: 4 * MathF.Sin(seconds * 4), head: 6);
        Arm(pose, Right, new(0.2f, 0.02f + 0.03f * MathF.Sin(seconds * 12), 0.44f), ElbowOut);
        Arm(pose, Left, new(0.25f, -0.06f, 0.33f), ElbowOut);
    }

    /// <summary>For two who stand face to face, 0.85 m apart.</summary>
    public static void ShakesHands(Pose pose, float seconds)
    {
        Lean(pose, 5, head: 2);
        Arm(pose, Right, new(0.03f, -0.32f + 0.025f * MathF.Sin(seconds * 10), 0.36f), ElbowDown);
    }

    public static void HandsBehindBack(Pose pose, float seconds) => Arms(pose, new(0.07f, -0.46f, -0.17f), ElbowBack);

    public static void HandsInFront(Pose pose, float seconds)
    {
        Arm(pose, Right, new(0.02f, -0.46f, 0.16f), ElbowOut);
        Arm(pose, Left, new(0.02f, -0.49f, 0.12f), ElbowOut);
    }

    public static void HandsOnHips(Pose pose, float seconds) => Arms(pose, new(0.21f, -0.4f, 0.02f), ElbowBack);

    public static void HandsOnHead(Pose pose, float seconds)
    {
        Lean(pose, -4, head: -6);
        Arms(pose, new(0.14f, 0.29f, 0), new(1, 0.2f, 0.5f));
    }

    public static void HangsHead(Pose pose, float seconds) => Lean(pose, 7, head: 28);

    public static void LooksAbout(Pose pose, float seconds) =>
        pose[Bone.Head] *= Rotations.FromEulerDegrees(new Vector3(-3, 20 * MathF.Sin(seconds * 0.7f), 0));

    public static void HoldsCup(Pose pose, float seconds) => Arms(pose, new(0.2f, -0.25f, 0.3f), ElbowDown);

    public static void LiftsCup(Pose pose, float seconds)
    {
        Lean(pose, -6, head: -14);
        Arms(pose, new(0.12f, 0.49f + 0.04f * MathF.Sin(seconds * 6), 0.12f), ElbowOut);
    }

    private static float Clap(float seconds) => 0.045f + 0.09f * MathF.Abs(MathF.Sin(seconds * 8));

    private static void Lean(Pose pose, float forwards, float turn = 0, float roll = 0, float head = 0)
    {
        Quaternion half = Rotations.FromEulerDegrees(new Vector3(forwards, turn, roll) / 2);
        Quaternion nod = Rotations.FromEulerDegrees(new Vector3(head / 2, 0, 0));
        pose[Bone.Spine] *= half;
        pose[Bone.Chest] *= half;
        pose[Bone.Neck] *= nod;
        pose[Bone.Head] *= nod;
    }

    private static void Arms(Pose pose, Vector3 hand, Vector3 elbow)
    {
        Arm(pose, Left, hand, elbow);
        Arm(pose, Right, hand, elbow);
    }

    private static void Arm(Pose pose, int side, Vector3 hand, Vector3 elbow)
    {
        var mirror = new Vector3(side, 1, 1);
        // The shoulder rises with the arm.
        pose[Bone.RightShoulder.OnSide(side)] = Rotations.FromEulerDegrees(new Vector3(0, 0, side * 30 * MathF.Max(hand.Y, 0)));
        (Vector3 chest, Quaternion turn) = pose.PlaceOf(Bone.Chest);
        pose.ReachWithArm(Bone.RightUpperArm.OnSide(side), Bone.RightLowerArm.OnSide(side), Bone.RightHand.OnSide(side),
            chest + Vector3.Transform(Shoulders + hand * mirror, turn), Vector3.Transform(elbow * mirror, turn));
        pose[Bone.RightHand.OnSide(side)] = Quaternion.Identity;
    }
}
