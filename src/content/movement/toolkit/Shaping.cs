using System.Numerics;
using Platform;

namespace Content;

/// <summary>
/// The small sums that every movement is written in. Angles are degrees; a positive heading turns to the right.
/// </summary>
public static class Shaping
{
    public const float Gravity = 9.81f;

    /// <summary>A positive pitch bows forwards, a positive roll leans to the left.</summary>
    public static Quaternion Euler(float pitch, float heading, float roll) => Euler(new Vector3(pitch, heading, roll));

    public static Quaternion Euler(Vector3 degrees) => Rotations.FromEulerDegrees(degrees);

    public static Vector3 Turned(Vector3 way, float heading)
    {
        (float sin, float cos) = MathF.SinCos(float.DegreesToRadians(heading));
        return new Vector3(way.X * cos + way.Z * sin, way.Y, way.Z * cos - way.X * sin);
    }

    public static Vector3 Towards(float heading, float length = 1) => Turned(new Vector3(0, 0, length), heading);

    public static float DegreesOf(Vector3 way) => float.RadiansToDegrees(MathF.Atan2(way.X, way.Z));

    public static float Wrapped(float degrees) => MathF.IEEERemainder(degrees, 360);

    public static Vector3 Flat(Vector3 way) => way with { Y = 0 };

    public static float Mix(float from, float to, float share) => from + (to - from) * share;

    /// <summary>A smooth step from 0 to 1 as the value goes from the one mark to the other.</summary>
    public static float Rise(float from, float to, float value)
    {
        float share = from == to ? (value >= to ? 1 : 0) : Math.Clamp((value - from) / (to - from), 0, 1);
        return share * share * (3 - 2 * share);
    }

    /// <summary>Rises to 1, stays, and falls to 0 again.</summary>
    public static float Fade(float from, float full, float until, float to, float time) =>
        Rise(from, full, time) * (1 - Rise(until, to, time));

    public static float Frames(int count) => (float)count / Clip.FramesPerSecond;

    /// <summary>Numbers in a clip's name are written alike in every language.</summary>
    public static string Named(FormattableString name) => FormattableString.Invariant(name);
}
