using System.Numerics;
using Platform;

namespace Content;

/// <summary>The movements of a player, made by code.</summary>
public static class Movements
{
    private static readonly Gait walk = new() { Speed = 1.45f, Period = 1.04f, Stance = 0.62f, HipDrop = 0.045f, Bob = 0.016f, Lift = 0.05f };

    private static readonly Gait jog = new()
    {
        Speed = 3.3f, Period = 0.70f, Stance = 0.36f, HipDrop = 0.075f, Bob = 0.032f, Lift = 0.24f, StrikeDegrees = -6, PushOffDegrees = 52,
        KickUpDegrees = 88, LeanDegrees = 9, ArmSwingDegrees = 30, ElbowDegrees = 82, PelvisDegrees = 8, Ahead = 0, FootApart = 0.055f,
    };

    private static readonly Gait sprint = new()
    {
        Speed = 7.4f, Period = 0.47f, Stance = 0.25f, HipDrop = 0.085f, Bob = 0.030f, Lift = 0.42f, StrikeDegrees = 6, PushOffDegrees = 60,
        KickUpDegrees = 112, LeanDegrees = 17, ArmSwingDegrees = 52, ElbowDegrees = 88, PelvisDegrees = 11, Ahead = -0.04f, FootApart = 0.04f,
    };

    public static Clip Idle { get; } = Clip.Make("idle", 4, isLooping: true, (pose, share) => Stand(pose, share * MathF.Tau));

    public static Clip Walk { get; } = walk.ToClip("walk");

    public static Clip Jog { get; } = jog.ToClip("jog");

    public static Clip Sprint { get; } = sprint.ToClip("sprint");

    private static void Stand(Pose pose, float breath)
    {
        float breathing = MathF.Sin(breath * 2), sway = MathF.Sin(breath);
        pose.Hips += new Vector3(0.012f * sway, -0.022f + 0.002f * breathing, -0.01f);
        pose[Bone.Hips] = Euler(2, 0, -1.2f * sway);
        pose[Bone.Spine] = Euler(2 - breathing * 0.6f, 0, 0.8f * sway);
        pose[Bone.Chest] = Euler(1 - breathing * 1.1f, 1.5f * sway, 0.6f * sway);
        pose[Bone.Neck] = Euler(2, 0, 0);
        pose[Bone.Head] = Euler(-4 + breathing * 0.8f, 5 * sway, 0);
        foreach (int side in new[] { -1, 1 })
        {
            (Bone upper, Bone lower, Bone hand) = side < 0
                ? (Bone.LeftUpperArm, Bone.LeftLowerArm, Bone.LeftHand) : (Bone.RightUpperArm, Bone.RightLowerArm, Bone.RightHand);
            pose[upper] = Euler(4, 0, side * (10 + breathing * 0.8f));
            pose[lower] = Euler(-18 - breathing, side * -12, 0);
            pose[hand] = Euler(-8, 0, side * -5);
            Footing.Place(pose, side, new Vector3(side * 0.125f, Footing.Ground, 0.115f + side * 0.02f), 0, side * 12);
        }
    }

    private static Quaternion Euler(float x, float y, float z) => Rotations.FromEulerDegrees(new Vector3(x, y, z));
}
