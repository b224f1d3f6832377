using System.Globalization;

namespace ME;

/// <summary>
/// The engine's vector, in metres: x along the pitch, y across it, z up. The written order of every sum and product
/// holds, or a match would not come out the same again after a rollback.
/// </summary>
public partial struct v3d
{
    public const float NULL = -999999.0f;
    public const float halfPi = 1.5707964f;

    public static readonly v3d vNull = new(NULL, NULL, NULL);
    public static readonly v3d zero = new(0, 0, 0);
    [OutlivesMatch] public static v3d newClone;
    [OutlivesMatch] public static v3d direction1;
    [OutlivesMatch] public static v3d direction2;

    public float vx;
    public float vy;
    public float vz;

    public v3d(float x, float y, float z)
    {
        vx = x;
        vy = y;
        vz = z;
    }

    public v3d(v3d other) => this = other;

    /// <summary>Reads a scene position, whose second axis is the height.</summary>
    public v3d(Vector3 scene) : this(scene.X, -scene.Z, scene.Y) { }

    public float this[int index]
    {
        readonly get => index == 0 ? vx : index == 1 ? vy : vz;
        set
        {
            if (index == 0)
                vx = value;
            else if (index == 1)
                vy = value;
            else
                vz = value;
        }
    }

    public static bool operator ==(v3d a, v3d b) => a.vx == b.vx && a.vy == b.vy && a.vz == b.vz;

    public static bool operator !=(v3d a, v3d b) => !(a == b);

    public override readonly bool Equals(object? other) => other is v3d vec && this == vec;

    public override readonly int GetHashCode() => HashCode.Combine(vx, vy, vz);

    /// <summary>A developer's check: trips the debug break when the two differ.</summary>
    public readonly void equals(v3d v)
    {
        if (this != v)
            DebugBreak.Breaky();
    }

    public override readonly string ToString() => ToString("0.00");

    public readonly string ToString(string format)
    {
        CultureInfo culture = CultureInfo.InvariantCulture;
        return $"{vx.ToString(format, culture)}, {vy.ToString(format, culture)}, {vz.ToString(format, culture)}";
    }

    public static void CheckIsCached(v3d vec) { }

    public static void checkNaN(v3d vec) { }
}
