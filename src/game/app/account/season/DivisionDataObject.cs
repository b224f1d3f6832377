namespace Zavo;

/// <summary>The points that decide a season of a division, and its length.</summary>
public sealed class DivisionDataObject
{
    public int DivisionID { get; set; }
    public int MidTableCriteria { get; set; }
    public int PromoCriteria { get; set; }
    public int ChampionCriteria { get; set; }
    public int TotalGames { get; set; }
}
