using Newtonsoft.Json;

namespace Server;

/// <summary>Where the club plays, and how its season there goes.</summary>
public sealed class DivisionRecord
{
    public int DivisionID { get; set; }
    public long TotalPoints { get; set; }
    public List<MatchOutcome> MatchHistory { get; set; } = [];
    public int PlayedGames { get; set; }
    public int Wins { get; set; }
    public int Draws { get; set; }
    public int Losses { get; set; }
    [JsonProperty("overallDivGames")] public int Games { get; set; } = 10;
}

/// <summary>How often a season of a division ended in each way.</summary>
public sealed class DivisionHistory
{
    public int Champions { get; set; }
    public int MidTables { get; set; }
    public int Promotions { get; set; }
    public int Relegations { get; set; }
}

/// <summary>How a season in a division ended.</summary>
public enum SeasonOutcome { Relegation, NoChange, Promotion, Champions }

public sealed class LeaderboardResult
{
    public int Position { get; set; }
    public bool Claimed { get; set; }
    public List<object> Rewards { get; set; } = [];
}

public sealed class SeasonPassRecord
{
    public List<int> ClaimedFree { get; set; } = [];
    public List<int> ClaimedPrem { get; set; } = [];
    public bool IsPremium { get; set; }
    public int Level { get; set; } = 1;
    public long XP { get; set; }
}
