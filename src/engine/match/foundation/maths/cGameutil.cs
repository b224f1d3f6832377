namespace ME;

public static class cGameutil
{
    private const float EndPointMargin = 0.00001f;

    public static float safeSqrt(float num) => MathF.Sqrt(MathF.Max(num, 0));

    public static float AreaOfTriangle(Vector2 a, Vector2 b, Vector2 c) =>
        MathF.Abs(((b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X)) * 0.5f);

    /// <summary>Whether the point lies in a rectangle that stands upright along x.</summary>
    public static bool inVerticalRectX(v3d point, cRect rect) =>
        point.vx >= rect.topLeft.vx && point.vx <= rect.bottomRight.vx
        && point.vz >= rect.bottomRight.vz && point.vz <= rect.topLeft.vz;

    public static float convertGoalDir(float goalDirection, float newLTR, float newRTL) => goalDirection >= 1 ? newLTR : newRTL;

    /// <summary>0 at <paramref name="rangeFrom"/>, 1 at <paramref name="rangeTo"/>; the ends may come in either order.</summary>
    public static float limitRange(float val, float rangeFrom, float rangeTo)
    {
        float limited = MathF.Min(MathF.Max(val, MathF.Min(rangeFrom, rangeTo)), MathF.Max(rangeFrom, rangeTo));
        return (limited - rangeFrom) / (rangeTo - rangeFrom);
    }

    public static float limitRange(float val, float rangeFrom, float rangeTo, float outputRangeFrom, float outputRangeTo) =>
        outputRangeFrom + (outputRangeTo - outputRangeFrom) * limitRange(val, rangeFrom, rangeTo);

    /// <summary>Reads a line through pairs (x0, y0, x1, y1, ...); the outer segments go on beyond the ends.</summary>
    public static float scoreFromArray(float t, float[] arr)
    {
        int k = 0;
        while (k + 4 < arr.Length && arr[k + 2] < t)
            k += 2;
        return arr[k + 1] + (arr[k + 3] - arr[k + 1]) * (t - arr[k]) / (arr[k + 2] - arr[k]);
    }

    /// <summary>The same for a squared distance; the table holds plain distances.</summary>
    public static float scoreFromArraySqrd(float t, float[] arr)
    {
        int k = 0;
        while (k + 4 < arr.Length && arr[k + 2] * arr[k + 2] < t)
            k += 2;
        float from = arr[k] * arr[k];
        float to = arr[k + 2] * arr[k + 2];
        return arr[k + 1] + (arr[k + 3] - arr[k + 1]) * (t - from) / (to - from);
    }

    /// <summary>-1 behind, 0 at the median, 1 ahead, straight lines between.</summary>
    public static float GetScoreBetweenLimits(float value, float behind, float median, float ahead)
    {
        if (value > ahead)
            return 1;
        if (value <= behind && behind == median)
            return 0;
        if (value < behind)
            return -1;
        if (value > median)
            return 1 - (ahead - value) / (ahead - median);
        return value < median ? -(median - value) / (median - behind) : 0;
    }

    public static float GetScoreBetweenLimits(float value, float median, float ahead)
    {
        if (value > ahead)
            return 1;
        return value <= median ? 0 : 1 - (ahead - value) / (ahead - median);
    }

    public static float GetDistanceWeight(float value, float center, float lowerLimit, float upperLimit)
    {
        if (center < lowerLimit || value == center || center > upperLimit)
            return 1;
        if (value < lowerLimit || value > upperLimit)
            return -1;
        float share = value < center
            ? (value - lowerLimit) / (center - lowerLimit)
            : (upperLimit - value) / (upperLimit - center);
        return share * 2 - 1;
    }

    /// <summary>
    /// Distance to the segment; <paramref name="t"/> is the share of the way from p0 to p1, 0 for a segment without length.
    /// </summary>
    public static float pointLinesegDistance(v3d p, v3d p0, v3d p1, out float t)
    {
        t = 0;
        float squared = v3d.distSquaredXY(p0, p1);
        if (squared == 0)
            return v3d.dist(p, p0);
        t = MathF.Max(MathF.Min(v3d.dot(p - p0, p1 - p0) / squared, 1), 0);
        return v3d.dist(p, p0 + (p1 - p0) * t);
    }

    /// <summary>Whether two segments cross, seen from above.</summary>
    public static bool AreLinesIntersecting(v3d l1_p1, v3d l1_p2, v3d l2_p1, v3d l2_p2, bool shouldIncludeEndPoints)
    {
        v3d d1 = l1_p2 - l1_p1;
        v3d d2 = l2_p2 - l2_p1;
        float den = d1.vx * d2.vy - d1.vy * d2.vx;
        if (den == 0)
            return false;
        float dx = l1_p1.vx - l2_p1.vx;
        float dy = l1_p1.vy - l2_p1.vy;
        float ua = (dy * d2.vx - dx * d2.vy) / den;
        float ub = (d1.vx * dy - d1.vy * dx) / den;
        return IsInside(ua, shouldIncludeEndPoints) && IsInside(ub, shouldIncludeEndPoints);
    }

    private static bool IsInside(float share, bool includeBounds) => includeBounds
        ? share >= EndPointMargin && share <= 1 - EndPointMargin
        : share > EndPointMargin && share < 1 - EndPointMargin;

    /// <summary>Where two lines in space meet, each given by a point and a direction.</summary>
    public static bool LineLineIntersection(out Vector3 intersection, Vector3 linePoint1, Vector3 lineVec1,
        Vector3 linePoint2, Vector3 lineVec2)
    {
        Vector3 between = linePoint2 - linePoint1;
        Vector3 cross12 = Maths.Cross(lineVec1, lineVec2);
        Vector3 cross32 = Maths.Cross(between, lineVec2);
        intersection = Vector3.Zero;
        if (MathF.Abs(Vector3.Dot(between, cross12)) >= 0.0001f || cross12.LengthSquared() <= 0.0001f)
            return false;
        intersection = linePoint1 + lineVec1 * (Vector3.Dot(cross32, cross12) / cross12.LengthSquared());
        return true;
    }

    /// <summary>0 with a blocker exactly on the line, 1 with every blocker at least the cone's angle off it.</summary>
    public static float GetDistinationVisibility(v3d startPos, v3d destination, List<v3d> blockerPositions,
        float coneAngle, float interval)
    {
        v3d direction = v3d.normalize(destination - startPos);
        float visibility = 1;
        foreach (v3d blocker in blockerPositions)
            visibility = MathF.Min(visibility, Math.Clamp(v3d.angleTo(direction, blocker - startPos) / coneAngle, 0, 1));
        return visibility;
    }

    public static float ApplyWeight(float weightInfluence, float factor)
    {
        if (weightInfluence <= 0)
            return 1;
        return weightInfluence == 1 ? factor : 1 - weightInfluence + weightInfluence * factor;
    }
}
