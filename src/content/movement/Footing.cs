using System.Numerics;
using Platform;

namespace Content;

/// <summary>Puts a foot where a movement wants it, by the ball of the foot; hip and knee follow.</summary>
public static class Footing
{
    /// <summary>The height of the ball of a foot that stands.</summary>
    public const float Ground = 0.025f;

    private const float HeelBehindBall = 0.19f;

    /// <summary>
    /// The place is in the figure's space; a positive pitch lifts the heel, a positive heading turns the toes to the right.
    /// </summary>
    public static void Place(Pose pose, int side, Vector3 ball, float pitchDegrees, float headingDegrees,
        float kneeOutwards = 0.08f)
    {
        (Bone upper, Bone lower, Bone foot, Bone toes) = side < 0
            ? (Bone.LeftUpperLeg, Bone.LeftLowerLeg, Bone.LeftFoot, Bone.LeftToes)
            : (Bone.RightUpperLeg, Bone.RightLowerLeg, Bone.RightFoot, Bone.RightToes);
        Quaternion heading = Rotations.FromEulerDegrees(new Vector3(0, headingDegrees, 0));
        Quaternion turn = heading * Rotations.FromEulerDegrees(new Vector3(pitchDegrees, 0, 0));
        // On the heel, the ball of the foot is off the ground.
        float pitch = pitchDegrees * MathF.PI / 180;
        ball.Y = MathF.Max(ball.Y, Ground + HeelBehindBall * MathF.Sin(MathF.Max(-pitch, 0)));
        Vector3 ankle = ball - Vector3.Transform(Pose.OffsetOf(toes), turn);
        pose.Reach(upper, lower, foot, ankle, Vector3.Transform(new Vector3(side * kneeOutwards, 0.25f, 1), heading));
        pose.TurnTo(foot, turn);
        bool pushesOff = pitchDegrees > 0 && ball.Y < Ground + 0.03f;
        pose[toes] = Rotations.FromEulerDegrees(new Vector3(pushesOff ? -Math.Min(pitchDegrees, 50) : 0, 0, 0));
    }
}
