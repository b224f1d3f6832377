/*
 * Holds the position and velocity at StartTime and the acceleration from then on;
 * RunAccelerationChange evaluates them.
 */
namespace VisualEngine;

/// <summary>Motion at one acceleration.</summary>
public record struct RunEntry(
    float StartTime, Vector3 PositionAtApplication, Vector3 VelocityAfterApplication, Vector3 AccelerationAfterApplication)
    : SearchableStartTime
{
    public override readonly string ToString() =>
        $"t:{StartTime:F3} | p:{PositionAtApplication} v:{VelocityAfterApplication} a:{AccelerationAfterApplication}";
}
