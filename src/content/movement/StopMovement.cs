using System.Numerics;
using Platform;

namespace Content;

/// <summary>From jogging to standing in three steps. It begins when the left foot comes down.</summary>
public static class StopMovement
{
    private const float Length = 1.05f, StopDistance = 1.32f, BrakeSeconds = 0.8f;

    // The first places are those of the jog that it comes from.
    private static readonly Steps stopLeft = new(-1, 0.10f,
        new(-1, 0.24f, -0.055f, 0.515f, -5), new(0.50f, 9, -0.125f, StopDistance + 0.095f, -12));

    private static readonly Steps stopRight = new(1, 0.13f,
        new(-1, -0.10f, 0.055f, -0.64f, 5), new(0.22f, 0.60f, 0.07f, 1.03f, 8), new(0.88f, 9, 0.125f, StopDistance + 0.135f, 12));

    public static Clip Clip { get; } = Clip.Make("stop", Length, isLooping: false, (pose, share) => Bend(pose, share * Length));

    private static void Bend(Pose pose, float time)
    {
        float t = Math.Min(time, BrakeSeconds), brake = MathF.Sin(Math.Min(time / 0.85f, 1) * MathF.PI);
        float rest = Loft.Rise(0.1f, 0.95f, time);
        // The upper body comes from the jog, is held back, and ends at rest.
        Movements.JogGait.Bend(pose, 0);
        var standing = new Pose();
        StandMovement.Bend(standing, 0);
        pose.BlendTowards(standing, rest, BodyMask.All);
        pose[Bone.Spine] *= Euler(-9 * brake, 0, 0);
        pose.Hips.Y -= 0.05f * brake;
        pose.Hips.Z -= 0.05f * brake;
        pose.Travel = new Vector3(0, 0, StopDistance * 2 * (t / BrakeSeconds - t * t / (2 * BrakeSeconds * BrakeSeconds)));
        stopLeft.Place(pose, time);
        stopRight.Place(pose, time);
    }

    private static Quaternion Euler(float x, float y, float z) => Rotations.FromEulerDegrees(new Vector3(x, y, z));
}
