namespace ME.Crowds;

public sealed class FlagArea
{
    /// <summary>For each row, the indexes of its seats.</summary>
    public readonly Dictionary<int, List<int>> m_areasForFlag = [];
    public bool shouldRotate;

    public void AddSeatToArea(int row, int column)
    {
        if (!m_areasForFlag.TryAdd(row, [column]))
            m_areasForFlag[row].Add(column);
    }

    public List<int> ConvertToCoords(List<CrowdRow> crowdRows) =>
        [.. m_areasForFlag.SelectMany(row => row.Value.Select(seat => crowdRows[row.Key].m_positionsInRow[seat].m_indexNumber))];
}
