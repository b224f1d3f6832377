using Newtonsoft.Json;

namespace Server;

public sealed class SeasonResults
{
    public int Wins { get; set; }
    public int Losses { get; set; }
    public int Draws { get; set; }

    [JsonIgnore] public int Matches => Wins + Draws + Losses;

    [JsonIgnore] public int Points => 3 * Wins + Draws - Losses;

    public static SeasonResults operator +(SeasonResults one, SeasonResults other) =>
        new() { Wins = one.Wins + other.Wins, Draws = one.Draws + other.Draws, Losses = one.Losses + other.Losses };
}
