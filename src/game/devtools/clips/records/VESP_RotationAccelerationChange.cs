/*
 * Holds one section of a rotation as its start time, angle, velocity and acceleration; no source
 * is recorded, so conversion marks it Unknown.
 */
namespace VisualEngine.StandalonePlayer;

/// <summary>In radians.</summary>
public sealed class VESP_RotationAccelerationChange
{
    public float StartTime, ang, vel, acc;

    public static VESP_RotationAccelerationChange Of(RotationAccelerationChange section) =>
        new() { StartTime = section.StartTime, ang = section.ang, vel = section.vel, acc = section.acc };

    public RotationAccelerationChange ConvertToOriginal() =>
        new(StartTime, ang, vel, acc, PlayerMovementLogicSourceType.Unknown);
}
