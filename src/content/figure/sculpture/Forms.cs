using System.Numerics;
using Platform;

namespace Content;

/// <summary>A solid, as the distance in metres from a place to its surface; negative inside.</summary>
internal delegate float Form(Vector3 at);

/// <summary>The rounded shapes that people are made of, and the ways to join them.</summary>
internal static class Forms
{
    public static float Egg(Vector3 at, Vector3 middle, Vector3 radii)
    {
        Vector3 scaled = (at - middle) / radii;
        float reach = scaled.Length();
        return reach * (reach - 1) / MathF.Max((scaled / radii).Length(), 1e-6f);
    }

    /// <summary>A bar with round ends that tapers from one to the other.</summary>
    public static float Limb(Vector3 at, Vector3 from, float fromRadius, Vector3 to, float toRadius)
    {
        Vector3 way = to - from;
        float share = Math.Clamp(Vector3.Dot(at - from, way) / way.LengthSquared(), 0, 1);
        return Vector3.Distance(at, from + way * share) - float.Lerp(fromRadius, toRadius, share);
    }

    /// <summary>An upright column without ends, oval at a squareness of 0.</summary>
    public static float Column(float x, float z, float halfWidth, float halfDepth, float squareness = 0)
    {
        (float a, float b) = (x * x / (halfWidth * halfWidth), z * z / (halfDepth * halfDepth));
        float reach = MathF.Sqrt(float.Lerp(a + b, MathF.Sqrt(a * a + b * b), squareness));
        return (reach - 1) * MathF.Min(halfWidth, halfDepth);
    }

    /// <summary>Both, with the groove between them filled over a width.</summary>
    public static float Blend(float a, float b, float width)
    {
        float near = MathF.Max(width - MathF.Abs(a - b), 0) / width;
        return (a < b ? a : b) - near * near * width / 4;
    }

    /// <summary>What is in both, with the edge rounded over a width.</summary>
    public static float Within(float a, float b, float width) => -Blend(-a, -b, width);

    /// <summary>1 at no distance, and 0 from a width on.</summary>
    public static float Bump(float distance, float width) => Shaping.Rise(width, 0, MathF.Abs(distance));

    /// <summary>The same place on the right side, for what is alike on both.</summary>
    public static Vector3 Right(Vector3 at) => at with { X = MathF.Abs(at.X) };

    /// <summary>The direction out of a form, felt over a distance.</summary>
    public static Vector3 Outwards(Form form, Vector3 at, float reach)
    {
        Vector3 sum = Vector3.Zero;
        foreach (Vector3 way in (ReadOnlySpan<Vector3>)[new(1, -1, -1), new(-1, -1, 1), new(-1, 1, -1), new(1, 1, 1)])
            sum += way * form(at + way * reach);
        return Rotations.Normalize(sum / reach);
    }
}
