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
