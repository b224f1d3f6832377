namespace ME;

public partial struct v3d
{
    public readonly Vector2 toVector2() => new(vx, vy);

    public readonly Vector3 toVector3(bool pitchVector = false) => pitchVector ? new(vx, -vz, vy) : new(vx, vy, vz);

    /// <summary>The place in the scene, where the height is the second axis and z runs against the engine's y.</summary>
    public readonly Vector3 ToScreen(bool useHeight = false) => new(vx, useHeight ? vz : 0, -vy);

    public static Vector3 ToScreen(v3d vec, bool useHeight = false) => vec.ToScreen(useHeight);

    public static v3d fromVector3(Vector3 vec) => new(vec.X, vec.Y, vec.Z);

    public static v3d FromVector3(Vector3 vec) => new(vec.X, vec.Y, vec.Z);

    public static Vector3 ToVector3(v3d vec) => new(vec.vx, vec.vy, vec.vz);

    public static v3d clone(v3d vec) => vec;

    public static void copy(v3d vec0, ref v3d vec1) => vec1 = vec0;

    /// <summary>
    /// Turns a position given for a side attacking towards +x into the frame of a side attacking towards -x, and back.
    /// </summary>
    public static v3d pitchPos(ref v3d pos, float goalDirection)
    {
        if (goalDirection > 0)
            return pos;
        pos.vx = -pos.vx;
        pos.vy = -pos.vy;
        return pos;
    }

    public static v3d pitchPos(float goalDirection, v3d pos, bool makeNew = true) => pitchPos(ref pos, goalDirection);
}
