namespace ME.Crowds;

/// <summary>A section of seats, sorted into tiers, rows and columns so that flags and flares find room in it.</summary>
public sealed partial class CrowdSegment : Component
{
    /// <summary>Metres: the drop to the next row and to the next tier, and the width of an aisle.</summary>
    public const float k_GapBetweenRows = -0.2f, k_GapBetweenTeirs = -5, k_GapForStairs = 1;

    /// <summary>Its corners are the seats.</summary>
    public Mesh? m_crowdMesh;
    public TeamID teamForSegment = (TeamID)(-1);

    /// <summary>From the highest seat downwards.</summary>
    public Vector3[] m_crowdWorldPositions = [];
    public (Vector3 Centre, Vector3 Extents) m_crowdBounds;
    public List<CrowdRow> m_crowdRows = [];
    public SortedDictionary<int, CrowdColumn> m_crowdColumns = [];
    public Vector3 m_flagFaceDirection;

    /// <summary>It lies behind a goal.</summary>
    public bool shouldRotated;
    public Vector3 m_lowVals = new(9999), m_highVals = new(-9999, -9999, -99999);

    public void AssignCrowdPositions()
    {
        if (m_crowdMesh is not { Vertices.Length: > 0 })
            return;
        Matrix4x4 world = Object.WorldMatrix;
        m_crowdWorldPositions = [.. m_crowdMesh.Vertices.Select(seat => Vector3.Transform(seat.Position, world))];
        foreach (Vector3 seat in m_crowdWorldPositions)
            PerformValueCheck(seat, ref m_lowVals, ref m_highVals);
        m_crowdBounds = ((m_lowVals + m_highVals) / 2, (m_highVals - m_lowVals) / 2);
        shouldRotated = ShouldRotate();
        Array.Sort(m_crowdWorldPositions, new AxisDistanceCompare(m_crowdBounds.Centre, shouldRotated));
        if (m_crowdWorldPositions[0].Y < m_crowdWorldPositions[^1].Y)
            Array.Reverse(m_crowdWorldPositions);

        FindRows();
        CrowdRow longest = m_crowdRows.MaxBy(static row => row.m_positionsInRow.Count)!;
        FindColumns(longest);
        foreach (CrowdRow row in m_crowdRows)
        {
            if (row != longest)
                row.m_positionsInRow.ForEach(seat => seat.m_columnNum = ColumnAt(PlaceOf(seat)));
            row.m_positionsInRow.Sort(new CrowdPositionCompare());
            FindGaps(row);
        }
    }

    public bool ShouldRotate() => MathF.Abs(m_crowdBounds.Centre.X) > MathF.Abs(m_crowdBounds.Centre.Z);

    public static Vector3 ConvertPositionToAimPosition(Vector3 toConvert, bool shouldRotate) =>
        shouldRotate ? toConvert with { X = 0 } : toConvert with { Z = 0 };

    public static float GetDotValue(Vector3 pos, Vector3 aimPos, Vector3 forwards) =>
        Vector3.Dot(Unit(aimPos - pos), Unit(forwards - pos));

    public static void PerformValueCheck(Vector3 val, ref Vector3 lowVals, ref Vector3 highVals) =>
        (lowVals, highVals) = (Vector3.Min(lowVals, val), Vector3.Max(highVals, val));

    public void PostGenerateCleanup() => (m_crowdWorldPositions, m_crowdRows, m_crowdColumns) = ([], [], []);

    private Vector3 PlaceOf(CrowdPosition seat) => m_crowdWorldPositions[seat.m_indexNumber];

    private void FindRows()
    {
        m_crowdRows = [new CrowdRow(0)];
        float height = m_crowdWorldPositions[0].Y;
        for (int i = 0, tier = 0; i < m_crowdWorldPositions.Length; i++)
        {
            float change = m_crowdWorldPositions[i].Y - height;
            if (change < k_GapBetweenRows)
            {
                m_crowdRows[^1].heightDiff = change;
                tier += change < k_GapBetweenTeirs ? 1 : 0;
                m_crowdRows.Add(new CrowdRow(m_crowdRows.Count) { m_seatingTier = tier });
                height = m_crowdWorldPositions[i].Y;
            }
            m_crowdRows[^1].AddPoint(i);
        }
    }

    private void FindColumns(CrowdRow longest)
    {
        Vector3 origin = m_crowdRows[0].m_positionsInRow.Select(PlaceOf).MinBy(place => shouldRotated ? place.Z : place.X);
        HashSet<Vector3> taken = [];
        foreach ((int rank, CrowdPosition seat) in longest.m_positionsInRow.OrderBy(PlaceOf, new DistanceCompare(origin)).Index())
        {
            Vector3 place = PlaceOf(seat), aim = ConvertPositionToAimPosition(place, shouldRotated) with { Y = 0 };
            if (!taken.Add(place))
                continue;
            m_crowdColumns[seat.m_columnNum = rank] = new CrowdColumn(rank, aim);
            m_flagFaceDirection = Unit(aim - place with { Y = 0 });
        }
    }

    private int ColumnAt(Vector3 place)
    {
        Vector3 ahead = ConvertPositionToAimPosition(place, shouldRotated);
        return m_crowdColumns.Values.MaxBy(column => GetDotValue(place, column.m_aimPos, ahead))?.m_columnNum ?? -1;
    }

    private void FindGaps(CrowdRow row)
    {
        for (int i = 1; i < row.m_positionsInRow.Count; i++)
        {
            if (Vector3.Distance(PlaceOf(row.m_positionsInRow[i - 1]), PlaceOf(row.m_positionsInRow[i])) > k_GapForStairs)
                row.AddGapBoundary(i);
        }
    }

    private static Vector3 Unit(Vector3 way) => way.Length() < 1e-5f ? Vector3.Zero : Vector3.Normalize(way);
}
