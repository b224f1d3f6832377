namespace ME;

public static class cQuat
{
    /// <summary>The identity for lengths that no rotation can have come from.</summary>
    public static Quaternion Normalize(Quaternion q)
    {
        float length = MathF.Sqrt(q.X * q.X + q.Y * q.Y + q.Z * q.Z + q.W * q.W);
        return length < 10 && length > float.Epsilon
            ? new Quaternion(q.X / length, q.Y / length, q.Z / length, q.W / length)
            : Quaternion.Identity;
    }
}
