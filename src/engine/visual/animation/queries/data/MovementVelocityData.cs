/*
 * Holds a velocity in metres per second, for initial and final movement entries alike.
 */
namespace VisualEngine;

public sealed class MovementVelocityData : QueryData
{
    public Vector3 MovementVelocity;

    public override string GetDataTypeName() => $"Movement Velocity:{MovementVelocity}(m/s)";
}
