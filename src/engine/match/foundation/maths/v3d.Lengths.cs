namespace ME;

public partial struct v3d
{
    public static float length(v3d vec) => MathF.Sqrt(lengthSquared(vec));

    public static float lengthSquared(v3d vec) => vec.vx * vec.vx + vec.vy * vec.vy + vec.vz * vec.vz;

    public static float getLengthXY(v3d vec) => MathF.Sqrt(vec.vx * vec.vx + vec.vy * vec.vy);

    /// <summary>Gives the horizontal part the length <paramref name="val"/>; the height stays.</summary>
    public static v3d setLengthXY(ref v3d vec, float val)
    {
        v3d flat = normalize(flattenZ(vec)) * val;
        return vec = new v3d(flat.vx, flat.vy, vec.vz);
    }

    public static float dist(v3d a, v3d b) => length(a - b);

    public static float distSquared(v3d a, v3d b) => lengthSquared(a - b);

    public static float distXY(v3d a, v3d b) => MathF.Sqrt(distSquaredXY(a, b));

    public static float distSquaredXY(v3d a, v3d b)
    {
        float dx = a.vx - b.vx;
        float dy = a.vy - b.vy;
        return dx * dx + dy * dy;
    }

    public static float xzDistanceTo(v3d vec, v3d vPoint) => length(new v3d(vec.vx - vPoint.vx, 0, vec.vz - vPoint.vz));

    public static v3d normalize(ref v3d vec) => vec = normalize(vec);

    public static v3d normalize(v3d vec, bool makeNew = true)
    {
        float size = length(vec);
        return size > 0 ? vec / size : zero;
    }

    public static void normalize(v3d vec, ref v3d res) => res = normalize(vec);

    public static v3d normScale(ref v3d vec, float s) => vec = normalize(vec) * s;

    public static v3d normScale(v3d vec, float s, bool makeNew = true) => normalize(vec) * s;

    /// <summary>The point at <paramref name="radius"/> from the centre towards <paramref name="start"/>.</summary>
    public static v3d distanceFrom(v3d centre, float radius, v3d start) => centre + normScale(start - centre, radius);

    public static v3d clampedPoint(v3d from, v3d to, float clampDistance)
    {
        float d = dist(from, to);
        return clampDistance >= d ? to : from + (to - from) * clampDistance / d;
    }
}
