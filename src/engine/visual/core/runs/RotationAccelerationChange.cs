/*
 * Describes a turn at constant angular acceleration: angle and velocity are those at StartTime,
 * and the methods work out later values from them.
 */
using ME;

namespace VisualEngine;

/// <summary>One section of a turn, in radians.</summary>
public struct RotationAccelerationChange(float t, float ang, float vel, float acc,
    PlayerMovementLogicSourceType createdBy, PlayerMovementLogicSourceType lastModifiedBy) : SearchableStartTime
{
    public const float k_TwoPi = 6.2831855f;

    public float ang = ang;
    public float vel = vel;
    public float acc = acc;
    public PlayerMovementLogicSourceType CreatedBySourceType = createdBy;
    public PlayerMovementLogicSourceType LastModifiedBySourceType = lastModifiedBy;

    public RotationAccelerationChange(float t, float ang, float vel, float acc, PlayerMovementLogicSourceType createdBy)
        : this(t, ang, vel, acc, createdBy, createdBy) { }

    public float StartTime { get; set; } = t;

    /// <summary>
    /// The helper changes its argument in place, which here is this method's own copy.
    /// </summary>
    public static float WrapAngleRadians(float angle)
    {
        RotationHelpers.Clamp180Rad(ref angle);
        return angle;
    }

    /// <summary>
    /// Half a second after a start at angle 1, velocity 2 and acceleration 4, the angle is 1 + 1 +
    /// 0.5 = 2.5 before wrapping. A time before StartTime runs the same motion backwards.
    /// </summary>
    public readonly float GetAngleAtTime(float time)
    {
        float dt = time - StartTime;
        return WrapAngleRadians(ang + vel * dt + 0.5f * acc * dt * dt);
    }

    public readonly float GetAngularVelocityAtTime(float time) => vel + (time - StartTime) * acc;

    /// <summary>
    /// Leaves both source tags as they were.
    /// </summary>
    public void Reset() => StartTime = ang = vel = acc = 0;

    public override readonly string ToString() => $"T: {StartTime} Ang: {ang} Vel: {vel} Acc: {acc}";
}
