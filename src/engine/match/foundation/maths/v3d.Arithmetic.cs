namespace ME;

public partial struct v3d
{
    public static v3d operator +(v3d a, v3d b) => new(a.vx + b.vx, a.vy + b.vy, a.vz + b.vz);

    public static v3d operator -(v3d a, v3d b) => new(a.vx - b.vx, a.vy - b.vy, a.vz - b.vz);

    public static v3d operator *(v3d vec, float s) => new(vec.vx * s, vec.vy * s, vec.vz * s);

    public static v3d operator /(v3d vec, float s) => new(vec.vx / s, vec.vy / s, vec.vz / s);

    public static v3d operator -(v3d vec) => new(-vec.vx, -vec.vy, -vec.vz);

    public static v3d add(ref v3d vec, v3d vec2) => vec += vec2;

    public static v3d add(v3d vec, v3d vec2, bool makeNew = true) => vec + vec2;

    public static v3d sub(ref v3d vec, v3d vec2) => vec -= vec2;

    public static v3d sub(v3d vec, v3d vec2, bool makeNew = true) => vec - vec2;

    public static v3d sub(ref v3d destination, v3d vec, v3d vec2) => destination = vec - vec2;

    public static v3d scale(ref v3d vec, float s) => vec *= s;

    public static v3d scale(v3d vec, float s, bool makeNew = true) => vec * s;

    /// <summary>Drops the height.</summary>
    public static v3d scaleXY(v3d vec, float s, bool makeNew = true) => new(vec.vx * s, vec.vy * s, 0);

    /// <summary>Leaves its argument as it is.</summary>
    public static v3d negate(ref v3d vec) => -vec;

    public static v3d negate(v3d vec, bool makeNew = true) => -vec;

    public static v3d flattenZ(ref v3d vec) => vec = new(vec.vx, vec.vy, 0);

    public static v3d flattenZ(v3d vec, bool makeNew = true) => new(vec.vx, vec.vy, 0);

    public v3d noZ()
    {
        vz = 0;
        return this;
    }

    public static v3d flattenY(v3d vec, bool makeNew = true) => new(vec.vx, 0, vec.vz);

    public static v3d Lerp(v3d start, v3d end, float time) => start + (end - start) * time;
}
