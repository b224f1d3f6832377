using ME;

namespace VisualEngine;

public static class QueryHelpers
{
    public const float k_heightCeiling = 3;

    public static bool DoesAnimHaveIntoContact(in AnimationMetaData metadata) => metadata.InputContact != null;

    public static bool DoesAnimHaveOutOfContact(in AnimationMetaData metadata) => metadata.OutputContact != null;

    public static QueryResultData PerformReceiveBallAngleCheck(BallContactData contact, in QueryPositionData positions)
    {
        Vector3 ball = positions.InputBallVelocityAnimationSpace;
        float horizontal = BallContactHelpers.GetReceiveHorizontalAngle(ball, Turned(Vector3.UnitZ, positions.PlayerRotation));
        float vertical = BallContactHelpers.GetReceiveVerticalAngle(ball, Vector3.UnitZ);
        return Weighed(contact, horizontal, vertical) with { IsValidIntoAngle = true };
    }

    public static QueryResultData PerformCanApplyDirectionCheck(
        BallContactData contact, Vector3 outputDirection, in QueryPositionData positions)
    {
        float horizontal = BallContactHelpers.GetReceiveHorizontalAngle(positions.InputBallVelocityAnimationSpace,
            outputDirection);
        float vertical = BallContactHelpers.GetReceiveVerticalAngle(Vector3.UnitZ, outputDirection);
        return Weighed(contact, horizontal, vertical) with { IsValidOutroAngle = true };
    }

    /// <summary>1 at the offset, a little over a half just inside the limits, and 0 from them on. Degrees.</summary>
    public static float CalculateAngleQueryValue(float min, float max, float offset, float value)
    {
        RotationHelpers.Clamp180Deg(ref value);
        RotationHelpers.Clamp180Deg(ref offset);
        float low = offset + min, high = offset + max;
        float off = value > high ? 1
            : value <= low && low == offset ? 0
            : value < low ? 1
            : value > offset ? 1 - (high - value) / (high - offset)
            : value < offset ? (offset - value) / (offset - low)
            : 0;
        float closeness = 1 - MathF.Abs(off);
        return closeness == 0 ? 0 : 0.5f + 0.5f * closeness;
    }

    public static float PerformVelocityChecks(float speed, BallContactData contact) =>
        contact.m_MyLimits.VelocityLimit.GetWeight(speed);

    internal static Foot FootOf(BallContactData? contact) => contact?.m_ContactBone switch
    {
        Bone.RightFoot or Bone.RightToes => Foot.Right,
        Bone.LeftFoot or Bone.LeftToes => Foot.Left,
        _ => Foot.Neither,
    };

    /// <summary>A query made from captured positions has the all-zero rotation, which must turn nothing.</summary>
    internal static Vector3 Turned(Vector3 vector, Quaternion rotation) =>
        rotation == default ? vector : Vector3.Transform(vector, rotation);

    private static QueryResultData Weighed(BallContactData contact, float horizontal, float vertical)
    {
        AxisLimit x = contact.m_MyLimits.XAxis, y = contact.m_MyLimits.YAxis;
        return new QueryResultData(false, false, CalculateAngleQueryValue(x.MinAngle, x.MaxAngle, x.Offset, horizontal),
            CalculateAngleQueryValue(y.MinAngle, y.MaxAngle, y.Offset, vertical), vertical, horizontal);
    }
}
