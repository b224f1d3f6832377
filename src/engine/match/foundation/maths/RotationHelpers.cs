namespace ME;

/// <summary>Rotations in scene space, whose y points up.</summary>
public static class RotationHelpers
{
#pragma warning disable RS0030 // Only the picture turns points so.
    public static Vector3 RotatePointAroundPivot(Vector3 point, Vector3 pivot, Vector3 angles) =>
        RotatePointAroundPivot(point, pivot, Rotations.FromEulerDegrees(angles));

    public static Vector3 RotatePointAroundPivot(Vector3 point, Vector3 pivot, Quaternion rotation) =>
        pivot + Vector3.Transform(point - pivot, rotation);
#pragma warning restore RS0030

    /// <summary>Heading about the vertical axis in radians, 0 along +z.</summary>
    public static float GetRotationBetween(Vector3 origin, Vector3 target) =>
        Maths.Atan2(target.X - origin.X, target.Z - origin.Z);

    public static float GetRotationFromVelocity(Vector3 velocity) => Maths.Atan2(velocity.X, velocity.Z);

    public static void Clamp180Deg(ref float angleToClamp) => Wrap(ref angleToClamp, 180, 360);

    public static void Clamp180Rad(ref float radiansToClamp) => Wrap(ref radiansToClamp, MathF.PI, MathF.Tau);

    private static void Wrap(ref float angle, float half, float full)
    {
        // Beyond this a float no longer changes when a turn is added, and the loops would not end.
        if (!(MathF.Abs(angle) < 1e6f))
            return;
        while (angle < -half)
            angle += full;
        while (angle > half)
            angle -= full;
    }
}
