using System.Numerics;
using Platform;

namespace Content;

/// <summary>What the whole body does.</summary>
internal static partial class Gestures
{
    public static void Kneels(Pose pose, float seconds)
    {
        pose.Hips = new Vector3(0, 0.5f, -0.05f);
        pose[Bone.Hips] = Rotations.FromEulerDegrees(new Vector3(-10, 0, 0));
        pose[Bone.Spine] = pose[Bone.Chest] = pose[Bone.Neck] = pose[Bone.Head] = Quaternion.Identity;
        for (int side = Left; side <= Right; side += 2)
        {
            pose.TurnTo(Bone.RightUpperLeg.OnSide(side), Rotations.FromEulerDegrees(new Vector3(-18, 0, side * 12)));
            pose.TurnTo(Bone.RightLowerLeg.OnSide(side), Rotations.FromEulerDegrees(new Vector3(95, side * 8, 0)));
            pose[Bone.RightFoot.OnSide(side)] = Rotations.FromEulerDegrees(new Vector3(55, 0, 0));
        }
    }

    /// <summary>Off the run: in the air from 0.2 to 0.85 s, one knee up.</summary>
    public static void Leaps(Pose pose, float seconds)
    {
        float height = Flight(seconds - 0.2f, 0.65f), landing = Bump(seconds, 0.85f, 1.3f);
        pose.Hips = Pose.StandingHips + new Vector3(0, height - 0.04f - 0.2f * landing, 0);
        Footing.Place(pose, Left, new Vector3(-0.16f, height * 1.9f, 0.12f + 0.2f * height), 60 * height, -10);
        Footing.Place(pose, Right, new Vector3(0.16f, height * 1.5f, 0.05f - 0.9f * height), 130 * height, 10);
        Lean(pose, 18 * landing - 14 * height);
    }

    public static void Bounces(Pose pose, float seconds)
    {
        const float period = 0.56f, air = 0.34f;
        float moment = seconds % period, height = Flight(moment, air);
        pose.Hips = Pose.StandingHips + new Vector3(0, height - 0.01f - 0.11f * Bump(moment, air, period), 0);
        Feet(pose, 0.13f, height, 180 * height);
    }

    public static void StandsWide(Pose pose, float seconds)
    {
        pose.Hips = Pose.StandingHips + new Vector3(0, -0.1f, 0);
        Feet(pose, 0.36f);
        Lean(pose, -10, head: -10);
        Arms(pose, new(0.5f, -0.42f, -0.08f), ElbowBack);
    }

    public static void Crouches(Pose pose, float seconds)
    {
        pose.Hips = Pose.StandingHips + new Vector3(0, -0.2f, -0.12f);
        pose[Bone.Hips] = Rotations.FromEulerDegrees(new Vector3(20, 0, 0));
        Feet(pose, 0.2f);
        Lean(pose, 10, head: -24);
    }

    public static void HandsOnKnees(Pose pose, float seconds)
    {
        pose.Hips = Pose.StandingHips + new Vector3(0, -0.09f, -0.18f);
        pose[Bone.Hips] = Rotations.FromEulerDegrees(new Vector3(42, 0, 0));
        Feet(pose, 0.2f);
        Lean(pose, 24 + 2 * MathF.Sin(seconds * 3), head: 4);
        for (int side = Left; side <= Right; side += 2)
        {
            Vector3 knee = pose.PlaceOf(Bone.RightLowerLeg.OnSide(side)).Position + new Vector3(0, 0.16f, 0.05f);
            pose.ReachWithArm(
                Bone.RightUpperArm.OnSide(side), Bone.RightLowerArm.OnSide(side), Bone.RightHand.OnSide(side),
                knee, new Vector3(side, 0, -1));
        }
    }

    public static void Bows(Pose pose, float seconds)
    {
        float depth = Bump(seconds, 0.2f, 2);
        pose.Hips = Pose.StandingHips + new Vector3(0, -0.025f, -0.13f * depth);
        pose[Bone.Hips] = Rotations.FromEulerDegrees(new Vector3(34 * depth, 0, 0));
        Feet(pose, 0.125f);
        Lean(pose, 26 * depth, head: 10 * depth);
        Arm(pose, Right, new(-0.03f, -0.3f, 0.19f), ElbowOut);
        Arm(pose, Left, new(0.68f, -0.15f, -0.1f), new(0, -0.3f, -1));
    }

    public static void Dances(Pose pose, float seconds)
    {
        float sway = MathF.Sin(seconds * 6), beat = MathF.Abs(sway);
        pose.Hips = Pose.StandingHips + new Vector3(0.1f * sway, -0.06f - 0.07f * beat, 0);
        pose[Bone.Hips] = Rotations.FromEulerDegrees(new Vector3(6, 16 * sway, 7 * sway));
        Feet(pose, 0.24f);
        Lean(pose, 2, turn: -26 * sway, roll: -12 * sway);
        Arm(pose, Right, new(0.32f, 0.08f + 0.3f * sway, 0.26f), ElbowDown);
        Arm(pose, Left, new(0.32f, 0.08f - 0.3f * sway, 0.26f), ElbowDown);
    }

    private static void Feet(Pose pose, float apart, float height = 0, float pitchDegrees = 0)
    {
        for (int side = Left; side <= Right; side += 2)
            Footing.Place(pose, side, new Vector3(side * apart, Footing.Ground + height, 0.115f), pitchDegrees, side * 14);
    }

    /// <summary>The height of a jump that lasts a given time.</summary>
    private static float Flight(float seconds, float air) => MathF.Max(0, Shaping.Gravity / 2 * seconds * (air - seconds));

    private static float Bump(float seconds, float from, float to) =>
        MathF.Sin(Math.Clamp((seconds - from) / (to - from), 0, 1) * MathF.PI);
}
