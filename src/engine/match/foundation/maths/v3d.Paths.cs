namespace ME;

public partial struct v3d
{
    /// <summary>
    /// The point of the segment closest to <paramref name="vPoint"/>. With <paramref name="noEndCheck"/> the line counts as
    /// endless and success tells whether the foot lies on the segment.
    /// </summary>
    public static cMinPath minPathToLine(v3d vPoint, v3d vStart, v3d vEnd, bool noEndCheck = false)
    {
        v3d vec = vEnd - vStart;
        v3d along = projectionOf(vec, vPoint - vStart);
        bool beforeStart = vec.vx * along.vx < 0 || vec.vy * along.vy < 0 || vec.vz * along.vz < 0;
        bool beyondEnd = !beforeStart && length(along) > length(vec);

        cMinPath path = new() { success = true, vIntercept = vStart + along, vStartToIntercept = along, intType = "p" };
        if ((beforeStart || beyondEnd) && noEndCheck)
            path.success = false;
        else if (beforeStart)
            (path.vIntercept, path.vStartToIntercept, path.intType) = (vStart, zero, "s");
        else if (beyondEnd)
            (path.vIntercept, path.vStartToIntercept, path.intType) = (vEnd, vec, "e");

        path.vPointToIntercept = path.vIntercept - vPoint;
        path.dPointToIntercept = length(path.vPointToIntercept);
        path.dStartToIntercept = length(path.vStartToIntercept);
        return path;
    }

    /// <summary>Ignores the height of the point.</summary>
    public static v3d nearestPoint(v3d a, v3d b, v3d p)
    {
        v3d d = b - a;
        float squared = lengthSquared(d);
        if (squared <= 0.00001f)
            return a;
        float t = ((p.vx - a.vx) * d.vx + (p.vy - a.vy) * d.vy) / squared;
        return a + d * Math.Clamp(t, 0, 1);
    }

    public static float sqDistPointLineSeg(v3d a, v3d b, v3d p)
    {
        v3d d = b - a;
        float along = dot(p - a, d);
        if (along <= 0)
            return distSquared(p, a);
        float squared = lengthSquared(d);
        return along >= squared ? distSquared(p, b) : distSquared(p, a + d * (along / squared));
    }
}
