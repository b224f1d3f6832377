namespace Zavo;

/// <summary>A season in one division. Ids run from 0, the lowest, to 9; people count from the top.</summary>
public class Division
{
    public int DivisionID { get; set; }
    public long TotalPoints { get; set; }
    public List<ZavoConstants.MatchResult> MatchHistory { get; set; } = [];
}
