namespace ME.Crowds;

public sealed class CrowdRow(int rowInd)
{
    public readonly int m_rowInd = rowInd;
    public readonly List<CrowdPosition> m_positionsInRow = [];

    /// <summary>The first seat after each aisle.</summary>
    public readonly List<int> m_gapBoundaries = [];

    /// <summary>To the next row, so below 0.</summary>
    public float heightDiff;

    /// <summary>0 is the highest.</summary>
    public int m_seatingTier;

    public void AddPoint(int i) => m_positionsInRow.Add(new CrowdPosition(i) { m_rowNum = m_rowInd });

    public void AddGapBoundary(int leftSide) => m_gapBoundaries.Add(leftSide);
}
