using System.Numerics;

namespace Platform;

/// <summary>Rotations in the left-handed scene space, where a positive heading turns forward to the right.</summary>
public static class Rotations
{
    private const float DegreesPerRadian = 180 / MathF.PI;

    /// <summary>Turns about z, then x, then y.</summary>
    public static Quaternion FromEulerDegrees(Vector3 degrees) =>
        Quaternion.CreateFromYawPitchRoll(
            degrees.Y / DegreesPerRadian, degrees.X / DegreesPerRadian, degrees.Z / DegreesPerRadian);

    /// <summary>Each angle in 0 to 360.</summary>
    public static Vector3 ToEulerDegrees(Quaternion q)
    {
        float sinPitch = Math.Clamp(2 * (q.W * q.X - q.Y * q.Z), -1, 1);
        float pitch = MathF.Asin(sinPitch);
        float yaw, roll;
        if (MathF.Abs(sinPitch) > 0.99999f)
        {
            yaw = MathF.Atan2(-2 * (q.X * q.Z - q.W * q.Y), 1 - 2 * (q.Y * q.Y + q.Z * q.Z));
            roll = 0;
        }
        else
        {
            yaw = MathF.Atan2(2 * (q.X * q.Z + q.W * q.Y), 1 - 2 * (q.X * q.X + q.Y * q.Y));
            roll = MathF.Atan2(2 * (q.X * q.Y + q.W * q.Z), 1 - 2 * (q.X * q.X + q.Z * q.Z));
        }
        return new Vector3(Positive(pitch), Positive(yaw), Positive(roll));
    }

    /// <summary>The rotation that looks along <paramref name="forward"/> with its top towards <paramref name="up"/>.</summary>
    public static Quaternion Look(Vector3 forward, Vector3 up)
    {
        Vector3 z = Normalize(forward);
        if (z == Vector3.Zero)
            return Quaternion.Identity;
        Vector3 x = Normalize(Vector3.Cross(up, z));
        if (x == Vector3.Zero)
            x = Normalize(Vector3.Cross(MathF.Abs(z.Y) > 0.9f ? Vector3.UnitZ : Vector3.UnitY, z));
        Vector3 y = Vector3.Cross(z, x);
        return Quaternion.CreateFromRotationMatrix(new Matrix4x4(
            x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1));
    }

    /// <summary>The normalised linear blend on the shorter arc, with the factor held in 0 to 1.</summary>
    public static Quaternion Blend(Quaternion from, Quaternion to, float t) => Quaternion.Lerp(from, to, Math.Clamp(t, 0, 1));

    /// <summary>Zero for a length of at most 1e-5, where the library's own gives no number.</summary>
    public static Vector3 Normalize(Vector3 v)
    {
        float length = v.Length();
        return length > 1e-5f ? v / length : Vector3.Zero;
    }

    private static float Positive(float radians)
    {
        float degrees = radians * DegreesPerRadian;
        return degrees < 0 ? degrees + 360 : degrees;
    }
}
