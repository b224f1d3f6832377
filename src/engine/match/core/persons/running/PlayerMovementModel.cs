/*
 * Holds movement speeds and limits, and answers two questions about a run: how far it gets in a
 * time, and how long it takes over a distance. The static speed lookups turn a RunSpeedType into
 * one speed or a range and fall back to k_DefaultRunSpeed for a type without an entry. The
 * kinematic methods all start from CalculateRequiredAccelerationTime, which also corrects the sign
 * of the acceleration. The instance fields are reached through PlayerMovementModelProvider, the
 * static members need no instance.
 */
namespace ME;

/// <summary>Tuning of how people move, and the kinematics of a run that changes speed once and then holds it.</summary>
public class PlayerMovementModel
{
    public const float WalkSpeed = 2f;
    public const float JogSpeed = 6f;
    public const float SprintSpeed = 12f;
    public const float k_DefaultRunSpeed = 4f;

    /// <summary>
    /// In each pair index 0 is the lower bound and index 1 the upper. The ranges adjoin: walking
    /// ends at 4 where jogging begins, jogging at 9 where sprinting begins. GetRunSpeedRange hands
    /// out these very arrays, so a caller that writes to one changes it for everybody.
    /// </summary>
    public static readonly float[] WalkSpeedRange = [2f, 4f];
    public static readonly float[] JogSpeedRange = [4f, 9f];
    public static readonly float[] SprintSpeedRange = [9f, 12f];

    public readonly float MinPlayerSpeed = 7.5f;
    public readonly float MaxPlayerSpeed = 9f;
    public readonly float MinPlayerSpeedFitnessMultiplier = 0.82f;
    public readonly float MinKeeperSpeedFitnessMultiplier = 0.97f;
    public readonly float MaxPlayerAcceleration = 10f;
    public readonly float MinPlayerAccelerationFitnessMultiplier = 0.9f;
    public readonly float MinKeeperAccelerationFitnessMultiplier = 0.97f;
    public readonly float PlayerBallControlContactPointTime = 0.3f;

    /// <summary>Seconds a keeper stands after a full dive, and after a save run or interception.</summary>
    public readonly float KeeperDiveGetUpTimeSlow = 1f;
    public readonly float KeeperDiveGetUpTimeFast = 0.1f;

    public readonly float KeeperDivePrepareTime = 0.316f;
    public readonly float KeeperDiveAirborneTime = 0.5f;
    public readonly float KeeperDiveContactTime = 0.35f;
    public readonly float KeeperDiveStopTime = 0.25f;
    public readonly float KeeperDiveSpeedMultiplier = 1.5f;

    public static float GetRunSpeed(RunSpeedType type)
    {
        switch (type)
        {
            case RunSpeedType.Walk: return WalkSpeed;
            case RunSpeedType.Jog: return JogSpeed;
            case RunSpeedType.Sprint: return SprintSpeed;
            // InstantTeleport ends up here, as it has no running speed.
            default:
                Log.Error($"PlayerMovementModel.GetRunSpeed can't handle RunSpeedType {type}");
                return k_DefaultRunSpeed;
        }
    }

    public static float[]? GetRunSpeedRange(RunSpeedType type)
    {
        switch (type)
        {
            case RunSpeedType.Walk: return WalkSpeedRange;
            case RunSpeedType.Jog: return JogSpeedRange;
            case RunSpeedType.Sprint: return SprintSpeedRange;
            default:
                Log.Error($"PlayerMovementModel.GetRunSpeedRange can't handle RunSpeedType {type}");
                return null;
        }
    }

    /// <summary>Draws from the match's generator.</summary>
    public static float GetRandomRunSpeedFromRange(RunSpeedType type)
    {
        if (GetRunSpeedRange(type) is { } range)
            return DeterministicRandoms.Match.minMax(range[0], range[1]);
        Log.Error($"PlayerMovementModel.GetRandomRunSpeedFromRange can't handle RunSpeedType {type}");
        return k_DefaultRunSpeed;
    }

    public static float GetRunSpeedUsingSkill(RunSpeedType type, float skill)
    {
        // Skill outside 0 to 1 counts as the nearer bound. A jog at skill 0.5 gives 4 + 0.5 * 5 =
        // 6.5.
        if (GetRunSpeedRange(type) is { } range)
            return range[0] + Math.Clamp(skill, 0f, 1f) * (range[1] - range[0]);
        Log.Error($"PlayerMovementModel.GetRandomRunSpeedFromRange can't handle RunSpeedType {type}");
        return k_DefaultRunSpeed;
    }

    /// <summary>Draws from the match's generator.</summary>
    public static float GetRandomRunSpeedBetweenTypes(RunSpeedType type1, RunSpeedType type2)
    {
        // Sorting the two speeds lets callers name the types in either order; Sprint and Walk draw
        // between 2 and 12.
        float speed1 = GetRunSpeed(type1);
        float speed2 = GetRunSpeed(type2);
        return DeterministicRandoms.Match.minMax(MathF.Min(speed1, speed2), MathF.Max(speed1, speed2));
    }

    /// <summary>Gives the acceleration the sign that leads to the target speed.</summary>
    public static float CalculateRequiredAccelerationTime(float currentSpeed, float targetSpeed, ref float acceleration)
    {
        // A negative time means the acceleration points away from the target speed. From 6 to 2
        // with 4 the quotient is -1, so the caller's acceleration becomes -4 and the answer 1 s.
        // The acceleration must not be zero.
        float time = (targetSpeed - currentSpeed) / acceleration;
        if (time >= 0f)
            return time;
        acceleration = -acceleration;
        return -time;
    }

    public static float CalculateDistanceOfAcceleratedMovementOverTime(float time, float currentSpeed,
        float targetSpeed, float acceleration)
    {
        float accelerating = CalculateRequiredAccelerationTime(currentSpeed, targetSpeed, ref acceleration);
        if (time <= accelerating)
            return time * currentSpeed + acceleration / 2f * (time * time);
        // Holding the target speed comes on top of the stretch spent changing to it. From 0 to 6
        // at 3 takes 2 s and 6 m, so after 3 s the distance is 6 + 6 = 12.
        return (time - accelerating) * targetSpeed + accelerating * currentSpeed
            + accelerating * accelerating * (acceleration / 2f);
    }

    public static float CalculateTimeOfAcceleratedMovementOverDistance(float distance, float currentSpeed,
        float targetSpeed, float acceleration)
    {
        return CalculateTimeOfAcceleratedMovementOverDistance(distance, currentSpeed, targetSpeed, acceleration, out _, out _);
    }

    public static float CalculateTimeOfAcceleratedMovementOverDistance(
        float distance, float currentSpeed, float targetSpeed, float acceleration,
        out float timeSpentAccelerating, out float correctedAcceleration)
    {
        timeSpentAccelerating = CalculateRequiredAccelerationTime(currentSpeed, targetSpeed, ref acceleration);
        correctedAcceleration = acceleration;

        float covered = timeSpentAccelerating * currentSpeed
            + timeSpentAccelerating * (acceleration / 2f) * timeSpentAccelerating;
        distance = MathF.Max(distance, 0f);
        // With a target speed of 0 the person stands once he has braked, even if that is short of
        // the distance; the time is then the braking time, and nothing is divided by zero.
        if (covered <= distance)
            return targetSpeed == 0f ? timeSpentAccelerating : timeSpentAccelerating + (distance - covered) / targetSpeed;

        // The distance ends before the target speed is reached, so solve distance = v * t + a / 2
        // * t² for t. From rest with 8 over 4 m: (sqrt(64) - 0) / 8 = 1 s. The whole time is then
        // spent accelerating.
        timeSpentAccelerating =
            (cGameutil.safeSqrt(currentSpeed * currentSpeed + 2f * acceleration * distance) - currentSpeed) / acceleration;
        return timeSpentAccelerating;
    }
}
