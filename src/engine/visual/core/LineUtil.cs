/*
 * Helpers for floats and 2D vectors, chiefly the intersection of two segments. The meeting point
 * is worked out as a fraction along the first segment, from 0 at its start to 1 at its end.
 */
namespace VisualEngine;

public static class LineUtil
{
    private const float Tolerance = 1e-5f;

    public static void Swap<T>(ref T lhs, ref T rhs) => (lhs, rhs) = (rhs, lhs);

    public static bool Approximately(float a, float b, float tolerance = Tolerance) => MathF.Abs(a - b) <= tolerance;

    public static float CrossProduct2D(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    /// <summary>Two segments on one line meet in the middle of their overlap.</summary>
    public static bool IntersectLineSegments2D(
        Vector2 p1start, Vector2 p1end, Vector2 p2start, Vector2 p2end, out Vector2 intersection)
    {
        Vector2 first = p1end - p1start, second = p2end - p2start, between = p2start - p1start;
        float? along = Approximately(CrossProduct2D(first, second), 0)
            ? MiddleOfOverlap(first, second, between)
            : Crossing(first, second, between);
        // The sum binds before ??, so a null fraction gives the zero vector.
        intersection = p1start + first * along ?? Vector2.Zero;
        return along != null;
    }

    private static float? Crossing(Vector2 first, Vector2 second, Vector2 between)
    {
        float across = CrossProduct2D(first, second);
        // With first (2, 0), second (0, 2) and between (1, -1), across is 4 and both fractions are
        // 2 / 4 = 0.5.
        float onFirst = CrossProduct2D(between, second) / across, onSecond = CrossProduct2D(between, first) / across;
        return onFirst is >= 0 and <= 1 && onSecond is >= 0 and <= 1 ? onFirst : null;
    }

    private static float? MiddleOfOverlap(Vector2 first, Vector2 second, Vector2 between)
    {
        if (!Approximately(CrossProduct2D(between, first), 0))
            return null;
        // With first and second (4, 0) and between (2, 0), the overlap runs from 0.5 to 1.5, is
        // cut to 1, and its middle is 0.75.
        float from = Vector2.Dot(between, first) / first.LengthSquared();
        float to = from + Vector2.Dot(second, first) / first.LengthSquared();
        if (to < from)
            Swap(ref from, ref to);
        return from <= 1 && to >= 0 ? (MathF.Max(from, 0) + MathF.Min(to, 1)) / 2 : null;
    }
}
