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

public enum MatchOutcome { Win, Lose, Draw }

public enum SeasonOutcome { Relegation, NoChange, Promotion, Champions }

public sealed class PastFixture
{
    public string OpponentName { get; set; } = "";
    public MatchOutcome Result { get; set; }
    public int GoalsScored { get; set; }
    public int GoalsConceded { get; set; }
    public int Division { get; set; }
}

public sealed class SeasonResults
{
    public int Wins { get; set; }
    public int Losses { get; set; }
    public int Draws { get; set; }

    [JsonIgnore] public int LeaderboardScore => Wins + Draws + Losses == 0 ? 0 : 3 * Wins + Draws - Losses;
}
