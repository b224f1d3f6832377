namespace ME.Crowds;

public sealed class CrowdPosition(int index)
{
    /// <summary>Among its segment's world positions.</summary>
    public readonly int m_indexNumber = index;
    public int m_rowNum, m_columnNum;

    /// <summary>By a flag.</summary>
    public bool m_occupied;
}
