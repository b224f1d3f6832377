using System.Numerics;

namespace Content;

/// <summary>
/// Three numbers at a moment: a place, a velocity or three angles. Written as (time, x, y, z) or (time, vector).
/// </summary>
public readonly record struct Moment(float Time, Vector3 Value)
{
    public static implicit operator Moment((float Time, float X, float Y, float Z) key) =>
        new(key.Time, new Vector3(key.X, key.Y, key.Z));

    public static implicit operator Moment((float Time, Vector3 Value) key) => new(key.Time, key.Value);
}
