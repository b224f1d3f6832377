namespace ME;

public partial class cRot
{
    /// <summary>Wraps an angle into half a turn to either side.</summary>
    public static float clamp(float angle)
    {
        if (!float.IsFinite(angle))
            return 0f;
        // Subtracting a turn from a huge number changes nothing, so the loops below would never end.
        if (MathF.Abs(angle) > 1000f)
            angle = MathF.IEEERemainder(angle, MathF.Tau);
        while (angle > MathF.PI)
            angle -= MathF.Tau;
        while (angle < -MathF.PI)
            angle += MathF.Tau;
        return angle;
    }

    public static float WrapAngleRadians(float angle) => clamp(angle);

    public static float vectorToAngle(v3d start, v3d end) => GetAngleFromDirection(end - start);

    public static float GetAngleFromDirection(v3d direction) => Maths.Atan2(direction.vx, -direction.vy);

    public static v3d angleToVector(float angle) => new(Maths.Sin(angle), -Maths.Cos(angle), 0f);

    /// <summary>An angle given for a side that attacks +x, turned for a side that attacks the other way.</summary>
    public static float pitchAngle(float angle, int goalDirection) => goalDirection == -1 ? clamp(angle + MathF.PI) : angle;

    /// <summary>The directions towards the attacked goal, as an arc of two angles.</summary>
    public static float[] getKickArc(float halfArc, int goalDirection)
    {
        float towardsGoal = goalDirection == -1 ? v3d.halfPi + MathF.PI : v3d.halfPi;
        return [clamp(towardsGoal - halfArc), clamp(towardsGoal + halfArc)];
    }

    /// <summary>Whether an angle lies on the arc that runs counter-clockwise from the first edge to the second.</summary>
    public static bool insideArc(float ang, float ang0, float ang1)
    {
        return PositiveTurn(ang - ang0) < PositiveTurn(ang1 - ang0);
    }

    public static float clampToArc(float ang, float ang0, float ang1)
    {
        if (clamp(ang - ang0) < 0f)
            return ang0;
        return clamp(ang - ang1) > 0f ? ang1 : ang;
    }

    public static bool arcOverlap(float a0, float a1, float b0, float b1)
    {
        return insideArc(a0, b0, b1) || insideArc(a1, b0, b1) || insideArc(b0, a0, a1) || insideArc(b1, a0, a1);
    }

    /// <summary>Narrows the first arc to what it shares with the second.</summary>
    public static bool arcIntersection(float[] a, float[] b)
    {
        if (!arcOverlap(a[0], a[1], b[0], b[1]))
            return false;
        if (clamp(a[0] - b[0]) < 0f)
            a[0] = b[0];
        if (clamp(a[1] - b[1]) > 0f)
            a[1] = b[1];
        return true;
    }

    private static float PositiveTurn(float angle)
    {
        angle = clamp(angle);
        return angle < 0f ? angle + MathF.Tau : angle;
    }
}
