using System.Numerics;
using Platform;
using static Content.Shaping;

namespace Content;

/// <summary>
/// Puts a foot where a movement wants it; hip, knee and toes follow, and the grass and the ankle have the last word.
/// </summary>
public static class Footing
{
    /// <summary>The height of the ball of a foot that stands.</summary>
    public const float Ground = 0.025f;

    /// <summary>From the ankle, on a level foot.</summary>
    public static readonly Vector3 Ball = Pose.OffsetOf(Bone.RightToes), Heel = new(0, -0.085f, -0.06f);

    private const float HeelBehindBall = 0.185f, ToesLength = 0.08f, Clearance = 0.028f, FoldedLeg = 0.24f;
    private const float ToesUpDegrees = 25, ToesDownDegrees = 52, ThighUpDegrees = 120, ThighBackDegrees =
        31, ThighOutDegrees = 56;

    /// <summary>On the heel, the ball of the foot is off the ground.</summary>
    internal static float BallHeight(float pitch) =>
        Ground + HeelBehindBall * MathF.Sin(float.DegreesToRadians(MathF.Max(-pitch, 0)));

    /// <summary>By the ball of the foot, in the figure's space; a positive pitch lifts the heel.</summary>
    public static void Place(Pose pose, int side, Vector3 ball, float pitchDegrees, float headingDegrees)
    {
        Quaternion turn = Euler(pitchDegrees, headingDegrees, 0);
        ball.Y = MathF.Max(ball.Y, BallHeight(pitchDegrees));
        Place(pose, side, new FootGoal(ball - Vector3.Transform(Ball, turn), turn, 1, default, IsPlanted: true));
    }

    internal static void Place(Pose pose, int side, in FootGoal goal)
    {
        Bone shin = Bone.RightLowerLeg.OnSide(side), foot = Bone.RightFoot.OnSide(side);
        // The knee is a hinge, whose axis lies between that of the hips and that of the foot.
        Vector3 free = Vector3.Transform(Turned(Vector3.UnitX, side * goal.Hang.Y), pose[Bone.Hips]);
        Vector3 held = Vector3.Lerp(Vector3.Transform(Vector3.UnitX, pose[Bone.Hips]),
            Vector3.Transform(Vector3.UnitX, goal.Turn), 0.8f);
        Vector3 axis = Vector3.Lerp(free, held, goal.Grip), ankle = goal.Ankle;

        Bend(pose, side, ankle, axis);
        if (!goal.IsPlanted && BeyondHip(pose, side) is { } back)
        {
            Vector3 hip = pose.PlaceOf(Bone.RightUpperLeg.OnSide(side)).Position;
            Bend(pose, side, ankle = hip + Vector3.Transform(ankle - hip, back), axis);
        }
        Quaternion hanging = pose.PlaceOf(shin).Rotation * Euler(goal.Hang.X, 0, -side * goal.Hang.Z);
        Quaternion turn = Quaternion.Slerp(hanging, goal.Turn, goal.Grip);
        for (int round = 0; round < 7; round++)
        {
            float bent = PitchOf(Quaternion.Conjugate(pose.PlaceOf(shin).Rotation) * turn);
            float excess = Math.Clamp(bent, -ToesUpDegrees, ToesDownDegrees) - bent;
            Vector3 ball = ankle + Vector3.Transform(Ball, turn);
            turn *= Euler(excess, 0, 0);
            Vector3 moved = ball - Vector3.Transform(Ball, turn);
            float lowest = MathF.Min(ball.Y - Ground, moved.Y + Vector3.Transform(Heel, turn).Y);
            // With the sole up, the tips of the toes are lowest.
            if (Vector3.Transform(Vector3.UnitY, turn).Y < 0)
                lowest = MathF.Min(lowest, ball.Y - Ground + Vector3.Transform(Vector3.UnitZ, turn)
                    .Y * ToesLength * Rise(0, -0.4f, Vector3.Transform(Vector3.UnitY, turn).Y));
            moved.Y += MathF.Max(Clearance * MathF.Sqrt(1 - goal.Grip) - lowest, 0);
            if (Vector3.DistanceSquared(moved, ankle) < 1e-7f)
                break;
            Bend(pose, side, ankle = moved, axis);
        }
        pose.TurnTo(foot, turn);

        float room = Math.Clamp((ankle.Y + Vector3.Transform(Ball, turn).Y - Ground) / (2 * ToesLength), 0, 1);
        float tipped = float.RadiansToDegrees(MathF.Asin(Math.Clamp(-Vector3.Transform(Vector3.UnitZ, turn).Y, -1, 1)));
        tipped *= Rise(-0.5f, 0, Vector3.Transform(Vector3.UnitY, turn).Y);
        float toesUp = Math.Clamp(tipped - float.RadiansToDegrees(MathF.Asin(room)) * (1 - goal.Grip), 0, 44);
        pose[Bone.RightToes.OnSide(side)] = Euler(-toesUp, 0, 0);
    }

    /// <summary>The turn that brings a thigh back to where the hip joint allows it; null when it is there.</summary>
    private static Quaternion? BeyondHip(Pose pose, int side)
    {
        Vector3 thigh = Vector3.Transform(-Vector3.UnitY, pose[Bone.RightUpperLeg.OnSide(side)]);
        float outwards = float.RadiansToDegrees(MathF.Asin(Math.Clamp(side * thigh.X, -1, 1)));
        float forwards = float.RadiansToDegrees(MathF.Atan2(thigh.Z, -thigh.Y));
        if (outwards <= ThighOutDegrees && forwards is >= -ThighBackDegrees and <= ThighUpDegrees)
            return null;
        Vector3 allowed = Vector3.Transform(-Vector3.UnitY,
            Euler(-Math.Clamp(forwards, -ThighBackDegrees, ThighUpDegrees), 0, side * MathF.Min(outwards, ThighOutDegrees)));
        var turn = Quaternion.Normalize(new Quaternion(Vector3.Cross(thigh, allowed), 1 + Vector3.Dot(thigh, allowed)));
        return pose[Bone.Hips] * turn * Quaternion.Conjugate(pose[Bone.Hips]);
    }

    private static void Bend(Pose pose, int side, Vector3 ankle, Vector3 axis)
    {
        Bone thigh = Bone.RightUpperLeg.OnSide(side);
        Vector3 hip = pose.PlaceOf(thigh).Position, way = ankle - hip;
        way *= MathF.Max(FoldedLeg / way.Length(), 1);
        pose.Reach(thigh, Bone.RightLowerLeg.OnSide(side), Bone.RightFoot.OnSide(side), hip + way, Vector3.Cross(way, axis));
    }

    /// <summary>Beyond a right angle for a foot whose sole looks up.</summary>
    private static float PitchOf(Quaternion turn) => float.RadiansToDegrees(
        MathF.Atan2(Vector3.Transform(Vector3.UnitY, turn).Z, Vector3.Transform(Vector3.UnitY, turn).Y));
}
