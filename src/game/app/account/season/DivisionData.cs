namespace Zavo;

public sealed class DivisionDataContainer
{
    [JsonProperty("DivisionData")]
    public List<DivisionDataObject> Divisions { get; set; } = [];

    /// <summary>By division id, what is given for staying up (1), for promotion (2) and for the title (3).</summary>
    [JsonProperty("DivisionRewards")]
    public List<Dictionary<int, List<RewardItem>>> DivRewards { get; set; } = [];
}

/// <summary>The points that decide a season of a division, and its length.</summary>
public sealed class DivisionDataObject
{
    public int DivisionID { get; set; }
    public int MidTableCriteria { get; set; }
    public int PromoCriteria { get; set; }
    public int ChampionCriteria { get; set; }
    public int TotalGames { get; set; }
}

public sealed class DivisionData
{
    public int Highest, Current;
}

/// <summary>A season in one division. Ids run from 0, the lowest, to 9; people count from the top.</summary>
public class Division
{
    public int DivisionID { get; set; }
    public long TotalPoints { get; set; }
    public List<ZavoConstants.MatchResult> MatchHistory { get; set; } = [];
}

/// <summary>How many seasons in one division ended in each way.</summary>
public sealed class DivisionHistory
{
    public int Champions { get; set; }
    public int MidTables { get; set; }
    public int Promotions { get; set; }
    public int Relegations { get; set; }
}
