namespace VisualEngine;

/// <summary>From where and how fast the ball may come to a contact, or leave it.</summary>
public sealed class BallContactLimits
{
    /// <summary>The ball's angle about the vertical.</summary>
    public AxisLimit XAxis = new(-180, 180, 0, Axis.X);

    /// <summary>Its angle about the right axis.</summary>
    public AxisLimit YAxis = new(0, 180, 0, Axis.Y);

    public VelocityLimit VelocityLimit = new(0, 0, float.PositiveInfinity);

    public BallContactLimits ReflectLimits() => new()
    {
        XAxis = new AxisLimit(-XAxis.MaxAngle, -XAxis.MinAngle, 360 - XAxis.Offset, Axis.X),
        YAxis = new AxisLimit(YAxis.MinAngle, YAxis.MaxAngle, 0, Axis.Y),
        VelocityLimit = new VelocityLimit(VelocityLimit.IdealVelocity, VelocityLimit.MinVelocity, VelocityLimit.MaxVelocity),
    };

    public Vector3 GetCentralVectorForAngularLimits()
    {
        Quaternion pitch = Quaternion.CreateFromAxisAngle(Vector3.UnitX, Middle(YAxis));
        Quaternion heading = Quaternion.CreateFromAxisAngle(Vector3.UnitY, Middle(XAxis));
        return Vector3.Transform(Vector3.UnitZ, pitch * heading);
    }

    private static float Middle(AxisLimit limit) => float.DegreesToRadians((limit.MinAngle + limit.MaxAngle) / 2);
}
