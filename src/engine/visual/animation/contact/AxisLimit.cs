namespace VisualEngine;

/// <summary>A range of angles in degrees.</summary>
public record struct AxisLimit(float MinAngle, float MaxAngle, float Offset, Axis Axis)
{
    public readonly bool IsValueInRange(float value) =>
        value <= (MaxAngle > 180 ? MaxAngle - 360 : MaxAngle) && value >= (MinAngle < -180 ? MinAngle + 360 : MinAngle);
}
