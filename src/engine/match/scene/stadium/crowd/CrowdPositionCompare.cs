namespace ME.Crowds;

public sealed class CrowdPositionCompare : IComparer<CrowdPosition>
{
    public int Compare(CrowdPosition? a, CrowdPosition? b) => a!.m_columnNum.CompareTo(b!.m_columnNum);
}
