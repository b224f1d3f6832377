namespace ME.Crowds;

// Room for flags and flares. A range of chance that is empty gives its lower end.
public sealed partial class CrowdSegment
{
    private const int SeatsFromTheEnds = 10, AislesFromTheEnds = 3;

    public FlagArea? GetAreaAtEdgeOfTier(int width)
    {
        CrowdRow row = Chance.Pick([.. m_crowdRows.Where((row, i) =>
            i == m_crowdRows.Count - 1 || m_crowdRows[i + 1].m_seatingTier != row.m_seatingTier)]);
        int start = Chance.Range(0, row.m_positionsInRow.Count - width);
        var area = new FlagArea { shouldRotate = ShouldRotate() };
        for (int seat = start; seat < start + width; seat++)
        {
            if (seat >= row.m_positionsInRow.Count || row.m_positionsInRow[seat].m_occupied)
                return null;
            area.AddSeatToArea(row.m_rowInd, seat);
        }
        return area;
    }

    /// <summary>Its size is in metres along x and z, whichever way the section lies.</summary>
    public FlagArea? GetRandomArea(int width, int height)
    {
        if (m_crowdRows.ElementAtOrDefault(Chance.Range(height, m_crowdRows.Count - height)) is not { } first)
            return null;
        int start = first.m_gapBoundaries.Count switch
        {
            < 2 => Chance.Range(SeatsFromTheEnds, first.m_positionsInRow.Count - width - SeatsFromTheEnds),
            < 2 * AislesFromTheEnds => -1,
            int aisles => first.m_gapBoundaries[Chance.Range(AislesFromTheEnds, aisles - AislesFromTheEnds)],
        };
        if (first.m_positionsInRow.ElementAtOrDefault(start) is not { } corner)
            return null;

        var area = new FlagArea { shouldRotate = ShouldRotate() };
        foreach (CrowdRow row in m_crowdRows)
        {
            foreach ((int i, CrowdPosition seat) in row.m_positionsInRow.Index())
            {
                Vector3 offset = PlaceOf(seat) - PlaceOf(corner);
                if (offset.X < 0 || offset.X > width || offset.Z < 0 || offset.Z > height)
                    continue;
                if (seat.m_occupied)
                    return null;
                area.AddSeatToArea(row.m_rowInd, i);
            }
        }
        return area;
    }

    /// <summary>Deep below the ground for an area without seats.</summary>
    public Vector3 GetPositionForFlagFromArea(FlagArea area)
    {
        if (area.m_areasForFlag.Count == 0 || m_crowdRows.Count == 0)
            return new Vector3(0, -9999, 0);
        List<int> seats = area.ConvertToCoords(m_crowdRows);
        return seats.Aggregate(Vector3.Zero, (sum, seat) => sum + m_crowdWorldPositions[seat]) / seats.Count;
    }

    public void SetFlagAreaOccupied(FlagArea toSet)
    {
        foreach ((int row, List<int> seats) in toSet.m_areasForFlag)
            seats.ForEach(seat => SetAreasOccupied(m_crowdRows[row], seat));
    }

    /// <summary>The seat with that index, and its two neighbours.</summary>
    public static void SetAreasOccupied(CrowdRow toSet, int row)
    {
        for (int seat = row - 1; seat <= row + 1; seat++)
            toSet.m_positionsInRow.ElementAtOrDefault(seat)?.m_occupied = true;
    }

    public void ResetAreasOccupied()
    {
        foreach (CrowdPosition seat in m_crowdRows.SelectMany(static row => row.m_positionsInRow))
            seat.m_occupied = false;
    }
}
