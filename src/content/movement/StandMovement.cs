/*
 * Bend shapes the standing pose from a single angle in radians, and Clip bakes it into a
 * four-second loop by running that angle once round the circle. StopMovement and TurnMovement call
 * Bend with 0, where both sines vanish, to get a neutral stand.
 */
using System.Numerics;
using Platform;

namespace Content;

/// <summary>Standing at ease: breath, and the weight going slowly from foot to foot. All other movements end in it.</summary>
public static class StandMovement
{
    /// <summary>
    /// Both sines complete whole periods over one share, the sway one and the breathing two, so the
    /// last frame meets the first without a jump.
    /// </summary>
    public static Clip Clip { get; } = Clip.Make("idle", 4, isLooping: true, (pose, share) => Bend(pose, share * MathF.Tau));

    /// <summary>Where the ball of a foot stands, seen from the body.</summary>
    public static Vector3 FootAt(int side) => new(side * 0.125f, Footing.Ground, 0.115f + side * 0.02f);

    /// <summary>
    /// TurnMovement adds this angle to its footholds, and StopMovement's last stands repeat it as
    /// plain numbers, so change them together.
    /// </summary>
    public const float FootDegrees = 12;

    public static void Bend(Pose pose, float breath)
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
                ? (Bone.LeftUpperArm, Bone.LeftLowerArm, Bone.LeftHand)
                : (Bone.RightUpperArm, Bone.RightLowerArm, Bone.RightHand);
            pose[upper] = Euler(4, 0, side * (10 + breathing * 0.8f));
            pose[lower] = Euler(-18 - breathing, side * -12, 0);
            pose[hand] = Euler(-8, 0, side * -5);
            Footing.Place(pose, side, FootAt(side), 0, side * FootDegrees);
        }
    }

    private static Quaternion Euler(float x, float y, float z) => Rotations.FromEulerDegrees(new Vector3(x, y, z));
}
