using System.Numerics;
using Platform;
using static Content.Forms;
using static Content.Shaping;

namespace Content;

/// <summary>
/// The right arm and leg of an athlete of 1.80 m. The arm is modelled hanging, with its palm to the thigh and its thumb to
/// the front.
/// </summary>
internal static class Limbs
{
    public const float ArmX = 0.185f, LegX = 0.092f;

    /// <summary>From the hanging arm to the half raised one of the pose in which meshes are bound.</summary>
    public static readonly Matrix4x4 Raise = RaiseArm();

    private static readonly Matrix4x4 lower = Matrix4x4.Invert(Raise, out Matrix4x4 inverse) ? inverse : default;

    // From the first to the little one: how far to the front it begins, its length, and how far it is bent in radians.
    private static readonly (float Front, float Length, float Curl)[] fingers =
        [(0.023f, 0.97f, 0.56f), (0.003f, 1.04f, 0.66f), (-0.017f, 0.97f, 0.74f), (-0.035f, 0.8f, 0.8f)];

    private static readonly Vector3[][] fingerJoints = Array.ConvertAll(fingers, JointsOf);

    private static readonly (float Z, float Aside)[] studs =
        [(-0.04f, 0.016f), (-0.01f, 0.02f), (0.09f, 0.028f), (0.135f, 0.024f)];

    /// <summary>Where a place of the bound pose lies against the hanging right arm.</summary>
    public static Vector3 ByArm(Vector3 at) => Vector3.Transform(Right(at), lower);

    public static float Arm(Vector3 at)
    {
        float arm = Limb(at, new(ArmX, 1.31f, -0.01f), 0.042f, new(ArmX, 1.16f, -0.012f), 0.036f);
        arm = Blend(arm, Egg(at, new(ArmX, 1.245f, 0.002f), new(0.040f, 0.072f, 0.041f)), 0.012f);
        arm = Blend(arm, Egg(at, new(ArmX + 0.003f, 1.27f, -0.024f), new(0.040f, 0.075f, 0.037f)), 0.012f);
        float forearm = Limb(at, new(ArmX, 1.14f, -0.012f), 0.034f, new(ArmX, 0.90f, -0.008f), 0.0235f);
        forearm = Blend(forearm, Egg(at, new(ArmX + 0.002f, 1.07f, -0.006f), new(0.039f, 0.092f, 0.043f)), 0.02f);
        return Blend(arm, forearm, 0.012f) - 0.0022f;
    }

    /// <summary>Loosely closed.</summary>
    public static float Hand(Vector3 at)
    {
        if (at.Y > 0.97f)
            return at.Y - 0.92f;
        float palm = Egg(at, new(ArmX + 0.002f, 0.848f, -0.006f), new(0.019f, 0.058f, 0.039f));
        palm = Blend(palm, Limb(at, new(ArmX + 0.002f, 0.812f, 0.02f), 0.012f, new(ArmX, 0.817f, -0.032f), 0.011f), 0.016f);
        float digits = 1;
        foreach (Vector3[] joints in fingerJoints)
        {
            for (int i = 0; i < 3; i++)
                digits = MathF.Min(digits, Limb(at, joints[i], 0.0112f - i * 0.0007f, joints[i + 1], 0.0105f - i * 0.0007f));
        }
        var knuckle = new Vector3(ArmX - 0.018f, 0.836f, 0.044f);
        float thumb = MathF.Min(
            Limb(at, new(ArmX - 0.007f, 0.872f, 0.012f), 0.018f, knuckle, 0.0125f),
            Limb(at, knuckle, 0.0125f, new(ArmX - 0.031f, 0.801f, 0.046f), 0.0098f));
        return Blend(Blend(palm, digits, 0.007f), thumb, 0.009f);
    }

    public static float ArmAndHand(Vector3 at) => Blend(Arm(at), Hand(at), 0.012f);

    public static float Leg(Vector3 at)
    {
        float thigh = Limb(at, new(0.096f, 0.80f, 0.002f), 0.074f, new(LegX, 0.53f, 0.002f), 0.051f);
        thigh = Blend(thigh, Egg(at, new(0.102f, 0.68f, 0.014f), new(0.069f, 0.145f, 0.071f)), 0.015f);
        thigh = Blend(thigh, Egg(at, new(0.070f, 0.582f, 0.022f), new(0.036f, 0.056f, 0.040f)), 0.015f);
        float shin = Limb(at, new(LegX, 0.485f, -0.002f), 0.045f, new(LegX, 0.11f, -0.008f), 0.030f);
        shin = Blend(shin, Egg(at, new(0.093f, 0.352f, -0.022f), new(0.054f, 0.108f, 0.057f)), 0.03f);
        return Blend(Blend(thigh, shin, 0.012f), Egg(at, new(LegX, 0.507f, 0.036f), new(0.026f, 0.030f, 0.023f)), 0.016f);
    }

    public static float Shoe(Vector3 at)
    {
        float shoe = Egg(at, new(LegX, 0.052f, -0.022f), new(0.037f, 0.066f, 0.050f));
        shoe = Blend(shoe, Limb(at, new(LegX, 0.060f, 0.008f), 0.036f, new(0.090f, 0.028f, 0.125f), 0.026f), 0.02f);
        shoe = Blend(shoe, Egg(at, new(0.093f, 0.020f, 0.100f), new(0.045f, 0.030f, 0.080f)), 0.02f);
        shoe = Blend(shoe, Egg(at, new(0.085f, 0.021f, 0.155f), new(0.032f, 0.023f, 0.050f)), 0.015f);
        // The sole is hollow before the heel and lifts at the toe; the opening dips under the ankle bone.
        float sole = 0.008f + 0.009f * Bump(at.Z - 0.035f, 0.05f) + 0.008f * Rise(0.15f, 0.22f, at.Z);
        return Within(Within(shoe, sole - at.Y, 0.004f), at.Y - 0.098f + 0.016f * Bump(at.Z + 0.008f, 0.05f), 0.005f);
    }

    public static float Boot(Vector3 at)
    {
        float boot = Shoe(at);
        foreach ((float z, float aside) in studs)
        {
            Vector3 beside = at with { X = MathF.Abs(at.X - LegX) };
            boot = Blend(boot, Limb(beside, new(aside, 0.012f, z), 0.008f, new(aside, 0.003f, z), 0.005f), 0.003f);
        }
        return boot;
    }

    public static (Bone, Bone, float) BindArm(Vector3 at) => at.Y > 1.02f
        ? (Bone.RightUpperArm, Bone.RightLowerArm, Rise(1.195f, 1.105f, at.Y))
        : (Bone.RightLowerArm, Bone.RightHand, Rise(0.925f, 0.875f, at.Y));

    /// <summary>For either side, and for all that is worn below the waist.</summary>
    public static (Bone, Bone, float) BindLeg(Vector3 at)
    {
        // Between the legs the cloth stays with the hips, down to where it parts.
        float apart = float.Lerp(Rise(0, 0.075f, MathF.Abs(at.X)), 1, Rise(0.82f, 0.73f, at.Y));
        (Bone first, Bone second, float share) = at.Y switch
        {
            > 0.70f => (Bone.Hips, Bone.RightUpperLeg, Rise(1.02f, 0.80f, at.Y) * apart),
            > 0.30f => (Bone.RightUpperLeg, Bone.RightLowerLeg, Rise(0.555f, 0.445f, at.Y)),
            _ => (Bone.RightLowerLeg, Bone.RightFoot, Rise(0.15f, 0.085f, at.Y)),
        };
        return at.X < 0 ? (first.OtherSide(), second.OtherSide(), share) : (first, second, share);
    }

    public static (Bone, Bone, float) BindFoot(Vector3 at) => (Bone.RightFoot, Bone.RightToes, Rise(0.095f, 0.15f, at.Z));

    private static Vector3[] JointsOf((float Front, float Length, float Curl) finger)
    {
        Vector3[] joints = [new(ArmX + 0.002f, 0.812f + (1 - finger.Length) * 0.03f, finger.Front), default, default, default];
        for (int i = 0; i < 3; i++)
        {
            (float sin, float cos) = MathF.SinCos(finger.Curl * (0.7f + i * 1.15f));
            joints[i + 1] = joints[i] + new Vector3(-sin, -cos, -finger.Front * 2) * finger.Length * (0.038f - i * 0.0095f);
        }
        return joints;
    }

    private static Matrix4x4 RaiseArm()
    {
        (Vector3 joint, Quaternion turn) = Skeleton.MeshPose.PlaceOf(Bone.RightUpperArm);
        return Matrix4x4.CreateTranslation(-joint) * Matrix4x4.CreateFromQuaternion(turn) * Matrix4x4.CreateTranslation(joint);
    }
}
