using System.Numerics;

namespace Platform;

public static class Ways
{
    /// <summary>The same way, but no further than that.</summary>
    public static Vector3 Shorten(Vector3 way, float longest)
    {
        float length = way.Length();
        return length > longest ? way * (longest / length) : way;
    }
}
