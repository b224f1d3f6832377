namespace ME;

/// <summary>
/// Boxes on the pitch plane, each an array of its maximum and its minimum corner. People find their way round the
/// goal frames with them.
/// </summary>
public partial class cRun
{
    private const float CornerPush = 0.3f;
    private const float FacePush = 0.05f;
    private const float Touch = 0.0001f;

    public static v3d[] makeAABB(float x0, float y0, float x1, float y1) =>
    [
        new v3d(MathF.Max(x0, x1), MathF.Max(y0, y1), 0f),
        new v3d(MathF.Min(x0, x1), MathF.Min(y0, y1), 0f),
    ];

    public static bool pointInsideAABB(v3d point, v3d[] box, float tolerance = 0f)
    {
        return box[1].vx - tolerance < point.vx && point.vx < box[0].vx + tolerance
            && box[1].vy - tolerance < point.vy && point.vy < box[0].vy + tolerance;
    }

    public static bool collideAABBs(v3d[] a, v3d[] b)
    {
        return MathF.Abs(a[0].vx + a[1].vx - (b[0].vx + b[1].vx)) <= MathF.Abs(a[0].vx - a[1].vx) + MathF.Abs(b[0].vx - b[1].vx)
            && MathF.Abs(a[0].vy + a[1].vy - (b[0].vy + b[1].vy)) <= MathF.Abs(a[0].vy - a[1].vy) + MathF.Abs(b[0].vy - b[1].vy);
    }

    /// <summary>Whether the segment meets the box; a segment that only touches it does not.</summary>
    public static bool lineSegVAABB(v3d p1, v3d p2, v3d[] box)
    {
        float halfX = (p2.vx - p1.vx) / 2f;
        float halfY = (p2.vy - p1.vy) / 2f;
        float extentX = (box[0].vx - box[1].vx) / 2f;
        float extentY = (box[0].vy - box[1].vy) / 2f;
        float centreX = p1.vx + halfX - (box[0].vx + box[1].vx) / 2f;
        float centreY = p1.vy + halfY - (box[0].vy + box[1].vy) / 2f;

        if (MathF.Abs(centreX) > extentX + MathF.Abs(halfX) - Touch || MathF.Abs(centreY) > extentY + MathF.Abs(halfY) - Touch)
            return false;
        return MathF.Abs(halfX * centreY - halfY * centreX) <= extentX * MathF.Abs(halfY) + extentY * MathF.Abs(halfX) + Touch;
    }

    /// <summary>On which side of the path the box lies: -1, 0 or 1.</summary>
    public static int getAABBSide(v3d p0, v3d p1, v3d[] box)
    {
        float toCentreX = (box[0].vx + box[1].vx) / 2f - p0.vx;
        float toCentreY = (box[0].vy + box[1].vy) / 2f - p0.vy;
        return MathF.Sign((p1.vy - p0.vy) * toCentreX - (p1.vx - p0.vx) * toCentreY);
    }

    /// <summary>The signed angle from one vector to another.</summary>
    public static float getAABBAngle(v3d p0, v3d p1)
    {
        const float Shortest = 0.000001f;
        if (v3d.getLengthXY(p0) <= Shortest || v3d.getLengthXY(p1) <= Shortest)
            return 0f;
        return Maths.Atan2(p0.vx * p1.vy - p0.vy * p1.vx, p0.vx * p1.vx + p0.vy * p1.vy);
    }

    /// <summary>A point just off the corner that is passed on the way from one point to another.</summary>
    public static v3d getAABBEdge(v3d p0, v3d p1, v3d[] box, int sign)
    {
        v3d direction = p1 - p0;
        v3d best = default;
        float bestAngle = 0f;
        for (int i = 0; i < 4; i++)
        {
            bool maxX = i < 2;
            bool maxY = i is 0 or 3;
            var corner = new v3d(box[maxX ? 0 : 1].vx - p0.vx, box[maxY ? 0 : 1].vy - p0.vy, 0f);
            float angle = getAABBAngle(direction, corner) * sign;
            if (i > 0 && angle <= bestAngle)
                continue;
            bestAngle = angle;
            best = corner + new v3d(maxX ? CornerPush : -CornerPush, maxY ? CornerPush : -CornerPush, 0f);
        }
        return p0 + best;
    }

    /// <summary>Moves a point inside the box out through the nearer face. A side of -1 picks the nearer face itself.</summary>
    public static v3d projectPointOutOfAABB(v3d p, v3d[] box, int sideX = -1, int sideY = -1)
    {
        if (!pointInsideAABB(p, box))
            return p;
        if (sideX == -1)
            sideX = MathF.Abs(p.vx - box[0].vx) < MathF.Abs(p.vx - box[1].vx) ? 0 : 1;
        if (sideY == -1)
            sideY = MathF.Abs(p.vy - box[0].vy) < MathF.Abs(p.vy - box[1].vy) ? 0 : 1;

        float faceX = box[sideX].vx;
        float faceY = box[sideY].vy;
        int outX = sideX == 0 ? 1 : -1;
        int outY = sideY == 0 ? 1 : -1;
        return MathF.Abs(p.vx - faceX) < MathF.Abs(p.vy - faceY)
            ? new v3d(faceX + FacePush * outX, p.vy, 0f)
            : new v3d(p.vx, faceY + FacePush * outY, 0f);
    }
}
