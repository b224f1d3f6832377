using System.Numerics;
using Platform;
using static Content.KeyPoses;

namespace Content;

/// <summary>What players do besides running and kicking.</summary>
public static class MatchMovements
{
    /// <summary>The moment at which the hands, the foot or the arms are where the ball is.</summary>
    public const float DiveContact = 0.42f, CatchContact = 0.30f, SlideContact = 0.35f, ThrowContact = 0.62f;

    public static Clip DiveRight { get; } = new KeyPoses()
        .Add(0.16f, static pose => Crouch(pose, 0.22f))
        .Add(DiveContact, static pose => Stretch(pose, height: 0.95f, roll: -72))
        .Add(0.72f, static pose => Stretch(pose, height: 0.26f, roll: -88))
        .Hold(1.3f)
        .Add(1.8f, static pose => Crouch(pose, 0.45f))
        .ToClip("dive right", 2.4f);

    public static Clip DiveLeft { get; } = DiveRight.Mirrored("dive left");

    public static Clip Catch { get; } = new KeyPoses()
        .Add(CatchContact, static pose =>
        {
            Crouch(pose, 0.12f);
            Arms(pose, forward: 95, outwards: 4, elbow: 35);
        })
        .Hold(0.8f)
        .ToClip("catch", 1.3f);

    public static Clip Slide { get; } = new KeyPoses()
        .Add(SlideContact, static pose => Slid(pose))
        .Hold(0.85f)
        .Add(1.2f, static pose => Crouch(pose, 0.4f))
        .ToClip("slide", 1.6f);

    public static Clip Fall { get; } = new KeyPoses()
        .Add(0.25f, static pose =>
        {
            Crouch(pose, 0.35f);
            Arms(pose, forward: 60, outwards: 25, elbow: 30);
        })
        .Add(0.6f, static pose => Lie(pose))
        .Hold(1.5f)
        .Add(2.1f, static pose => Crouch(pose, 0.5f))
        .ToClip("fall", 2.7f);

    public static Clip Throw { get; } = new KeyPoses()
        .Add(0.35f, static pose => Overhead(pose, lean: -18, forward: 205))
        .Add(ThrowContact, static pose => Overhead(pose, lean: 14, forward: 140))
        .Add(0.8f, static pose => Overhead(pose, lean: 22, forward: 70))
        .ToClip("throw", 1.2f);

    public static Clip Cheer { get; } = new KeyPoses()
        .Add(0.3f, static pose => Arms(pose, forward: 165, outwards: 18, elbow: 12))
        .Add(0.6f, static pose => Arms(pose, forward: 150, outwards: 32, elbow: 30))
        .Add(0.9f, static pose => Arms(pose, forward: 168, outwards: 18, elbow: 10))
        .Add(1.2f, static pose => Arms(pose, forward: 150, outwards: 32, elbow: 30))
        .Hold(2.2f)
        .ToClip("cheer", 2.8f);

    private static void Arms(Pose pose, float forward, float outwards, float elbow)
    {
        (pose[Bone.LeftUpperArm], pose[Bone.RightUpperArm]) = (Turn(-forward, 0, -outwards), Turn(-forward, 0, outwards));
        pose[Bone.LeftLowerArm] = pose[Bone.RightLowerArm] = Turn(-elbow);
    }

    private static void Legs(Pose pose, (float Thigh, float Knee) left, (float Thigh, float Knee) right)
    {
        (pose[Bone.LeftUpperLeg], pose[Bone.LeftLowerLeg], pose[Bone.LeftFoot]) = (Turn(-left.Thigh), Turn(left.Knee), Turn(0));
        (pose[Bone.RightUpperLeg], pose[Bone.RightLowerLeg], pose[Bone.RightFoot]) =
            (Turn(-right.Thigh), Turn(right.Knee), Turn(0));
    }

    private static void Crouch(Pose pose, float drop)
    {
        pose.Hips = Pose.StandingHips + new Vector3(0, -drop, -drop * 0.3f);
        pose[Bone.Spine] = Turn(60 * drop);
        foreach (int side in new[] { -1, 1 })
            Footing.Place(pose, side, StandMovement.FootAt(side), 0, side * StandMovement.FootDegrees);
    }

    /// <summary>The whole body in one line to the side, hands first.</summary>
    private static void Stretch(Pose pose, float height, float roll)
    {
        pose.Hips = new Vector3(0.75f, height, 0.05f);
        pose[Bone.Hips] = Turn(0, 0, roll);
        pose[Bone.Spine] = Turn(4, 0, -8);
        Arms(pose, forward: 172, outwards: 8, elbow: 8);
        Legs(pose, (8, 14), (26, 48));
    }

    private static void Slid(Pose pose)
    {
        pose.Hips = new Vector3(0, 0.17f, 0.35f);
        pose[Bone.Hips] = Turn(-52, 0, 12);
        pose[Bone.Spine] = Turn(22);
        Arms(pose, forward: -35, outwards: 48, elbow: 15);
        Legs(pose, (70, 105), (38, 6));
    }

    private static void Lie(Pose pose)
    {
        pose.Hips = new Vector3(0, 0.14f, 0.25f);
        pose[Bone.Hips] = Turn(84);
        Arms(pose, forward: 110, outwards: 30, elbow: 70);
        Legs(pose, (-2, 10), (16, 45));
    }

    private static void Overhead(Pose pose, float lean, float forward)
    {
        pose[Bone.Spine] = Turn(lean * 0.5f);
        pose[Bone.Chest] = Turn(lean * 0.5f);
        Arms(pose, forward, outwards: 2, elbow: forward > 180 ? 70 : 20);
    }
}
