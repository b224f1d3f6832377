namespace ME;

public partial struct v3d
{
    public static float dot(v3d vec, v3d vec2) => vec.vx * vec2.vx + vec.vy * vec2.vy + vec.vz * vec2.vz;

    public static v3d cross(ref v3d vec, v3d vec2) => vec = cross(vec, vec2);

    public static v3d cross(v3d vec, v3d vec2, bool makeNew = true) => new(
        vec.vy * vec2.vz - vec.vz * vec2.vy,
        vec.vz * vec2.vx - vec.vx * vec2.vz,
        vec.vx * vec2.vy - vec.vy * vec2.vx);

    /// <summary>Its sign tells on which side of <paramref name="vec"/> the other lies, seen from above.</summary>
    public static float xyDirectionTo(v3d vec, v3d vVec) => vec.vx * vVec.vy - vec.vy * vVec.vx;

    public static float xzDirectionTo(v3d vec, v3d vVec) => vec.vz * vVec.vx - vec.vx * vVec.vz;

    public static v3d projectionOf(v3d vec, v3d vVector)
    {
        v3d n = normalize(vec);
        return n * dot(vVector, n);
    }

    public static v3d rejectionOf(v3d vec, v3d vVector) => vVector - projectionOf(vec, vVector);

    public static v3d bounce(v3d vec, v3d normal)
    {
        v3d n = normalize(normal);
        float a = dot(vec, n) * -2;
        return vec + n * a;
    }

    public static float angleTo(v3d vec, v3d vVector)
    {
        float size = length(vec);
        float otherSize = length(vVector);
        if (size == 0 || otherSize == 0)
            return 0;
        float cosine = dot(vec, vVector) / (size * otherSize);
        return Maths.Acos(Math.Max(Math.Min(cosine, 1f), -1f));
    }

    public static float SignedAngle(v3d vec, v3d vVector, v3d axis)
    {
        float angle = angleTo(vec, vVector);
        return dot(cross(vec, vVector), axis) < 0 ? -angle : angle;
    }

    /// <summary>1 for the same direction, 0 at right angles, -1 for opposite ones.</summary>
    public static float Similarity(v3d vec, v3d vec2) => (angleTo(vec, vec2) - halfPi) / -halfPi;

    /// <summary>1 when both points lie the same way from <paramref name="common"/>, 0 when they lie opposite.</summary>
    public static float CompareDirection(v3d common, v3d p, v3d q)
    {
        direction1 = p - common;
        direction2 = q - common;
        return angleTo(direction1, direction2) / -MathF.PI + 1;
    }

    /// <summary>Heading seen from above, from 0 up to a full turn.</summary>
    public static float directionXY(v3d vec) => Heading(vec.vx, vec.vy);

    public static float v3d_directionXZ(v3d vec) => Heading(vec.vx, vec.vz);

    private static float Heading(float along, float aside)
    {
        float angle = Maths.Atan2(aside, along);
        return aside < 0 ? angle + MathF.PI + MathF.PI : angle;
    }

    public static float radToDeg(float angle) => angle / MathF.Tau * 360;

    public static float degToRad(float angle) => angle / 360 * MathF.Tau;

    /// <summary>Counter-clockwise seen from above.</summary>
    public static v3d rotateXY(ref v3d vec, float angle) => vec = rotateXY(vec, angle);

    public static v3d rotateXY(v3d vec, float angle, bool makeNew = true)
    {
        float cos = Maths.Cos(angle);
        float sin = Maths.Sin(angle);
        return new v3d(vec.vx * cos - vec.vy * sin, vec.vx * sin + vec.vy * cos, vec.vz);
    }

    public static v3d rotateXZ(ref v3d vec, float angle)
    {
        float cos = Maths.Cos(angle);
        float sin = Maths.Sin(angle);
        return vec = new v3d(vec.vx * cos - vec.vz * sin, vec.vy, vec.vx * sin + vec.vz * cos);
    }

    /// <summary>Keeps length and heading and replaces the elevation by <paramref name="angle"/>.</summary>
    public static v3d rotateZ(v3d vec, float angle)
    {
        float size = length(vec);
        v3d raised = new(size * Maths.Cos(angle), 0, size * Maths.Sin(angle));
        return rotateXY(raised, directionXY(vec));
    }

    /// <summary>The vector in a frame whose x axis points along the heading of <paramref name="vLocalDirection"/>.</summary>
    public static v3d v3d_toLocalXY(v3d v, v3d vLocalOrigin, v3d vLocalDirection, bool isVelocity, bool makeNew = true) =>
        rotateXY(isVelocity ? v : v - vLocalOrigin, -directionXY(vLocalDirection));
}
