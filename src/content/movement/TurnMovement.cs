using System.Numerics;
using Platform;

namespace Content;

/// <summary>Turning on the spot from standing to standing.</summary>
public static class TurnMovement
{
    /// <summary>Turns on the spot to the right, the right foot first.</summary>
    public static Clip Make(string name, float degrees, float length)
    {
        bool hasTwoSteps = degrees > 120;
        Steps left = new(-1, 0.07f, hasTwoSteps
            ? [Foot(-1, 0, 0, 0.26f), Foot(-1, degrees * 0.55f, 0.46f, 0.72f), Foot(-1, degrees, 0.92f, 9)]
            : [Foot(-1, 0, 0, 0.28f), Foot(-1, degrees, 0.56f, 9)]);
        Steps right = new(1, 0.07f, hasTwoSteps
            ? [Foot(1, 0, 0, 0.06f), Foot(1, degrees * 0.45f, 0.26f, 0.50f), Foot(1, degrees, 0.72f, 9)]
            : [Foot(1, 0, 0, 0.05f), Foot(1, degrees, 0.32f, 9)]);
        return Clip.Make(name, length, isLooping: false, (pose, share) =>
        {
            float way = Loft.Rise(0.02f, 0.95f, share), busy = MathF.Sin(share * MathF.PI);
            StandMovement.Bend(pose, 0);
            pose.TravelHeading = degrees * MathF.PI / 180 * way;
            pose.Hips.Y -= 0.03f * busy;
            // The eyes go first, the shoulders follow.
            pose[Bone.Spine] *= Euler(3 * busy, 10 * busy, 0);
            pose[Bone.Neck] *= Euler(0, 16 * busy, 0);
            pose[Bone.Head] *= Euler(0, 16 * busy, 0);
            left.Place(pose, share * length);
            right.Place(pose, share * length);
        });
    }

    /// <summary>Where a standing foot is after a turn of the body.</summary>
    private static Stand Foot(int side, float degrees, float from, float to)
    {
        Vector3 at = Vector3.Transform(StandMovement.FootAt(side), Euler(0, degrees, 0));
        return new Stand(from, to, at.X, at.Z, degrees + side * StandMovement.FootDegrees);
    }

    private static Quaternion Euler(float x, float y, float z) => Rotations.FromEulerDegrees(new Vector3(x, y, z));
}
