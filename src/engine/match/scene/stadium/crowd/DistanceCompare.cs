namespace ME.Crowds;

public sealed record DistanceCompare(Vector3 m_origin) : IComparer<Vector3>
{
    public int Compare(Vector3 a, Vector3 b) => Vector3.Distance(a, m_origin).CompareTo(Vector3.Distance(b, m_origin));
}
