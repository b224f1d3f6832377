/*
 * Takes six planes out of a view-projection matrix and tests spheres against them, to tell what
 * may be in view.
 */
using System.Numerics;

namespace Desktop;

/// <summary>The space that a camera sees, between six planes.</summary>
internal readonly struct ViewCone
{
    private readonly Vector4 left, right, bottom, top, near, far;

    public ViewCone(in Matrix4x4 m)
    {
        // With row vectors, each clip coordinate is the dot product of a point and a column.
        var x = new Vector4(m.M11, m.M21, m.M31, m.M41);
        var y = new Vector4(m.M12, m.M22, m.M32, m.M42);
        var z = new Vector4(m.M13, m.M23, m.M33, m.M43);
        var w = new Vector4(m.M14, m.M24, m.M34, m.M44);
        (left, right, bottom, top, near, far) = (Plane(w + x), Plane(w - x), Plane(w + y), Plane(w - y),
            Plane(w + z), Plane(w - z));
    }

    /// <summary>
    /// May also accept a sphere just outside a corner, but rejects none that reaches inside.
    /// </summary>
    public bool Touches(Vector3 centre, float radius)
    {
        var at = new Vector4(centre, 1);
        return Vector4.Dot(left, at) > -radius && Vector4.Dot(right, at) > -radius && Vector4.Dot(bottom, at) > -radius
            && Vector4.Dot(top, at) > -radius && Vector4.Dot(near, at) > -radius && Vector4.Dot(far, at) > -radius;
    }

    /// <summary>
    /// A normal of length one makes the dot product a distance comparable with a radius.
    /// </summary>
    private static Vector4 Plane(Vector4 plane) => plane / new Vector3(plane.X, plane.Y, plane.Z).Length();
}
