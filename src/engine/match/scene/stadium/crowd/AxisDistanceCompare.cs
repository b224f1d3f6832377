namespace ME.Crowds;

public sealed record AxisDistanceCompare(Vector3 m_origin, bool m_rotated) : IComparer<Vector3>
{
    public int Compare(Vector3 a, Vector3 b) => m_rotated ? a.X.CompareTo(b.X) : a.Z.CompareTo(b.Z);
}
