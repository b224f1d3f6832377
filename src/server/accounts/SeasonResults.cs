using Newtonsoft.Json;

namespace Server;

public sealed class SeasonResults
{
    public int Wins { get; set; }
    public int Losses { get; set; }
    public int Draws { get; set; }

    [JsonIgnore] public int LeaderboardScore => Wins + Draws + Losses == 0 ? 0 : 3 * Wins + Draws - Losses;
}
