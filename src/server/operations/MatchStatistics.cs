using Newtonsoft.Json;

namespace Server;

/// <summary>What one player did in a match, as the client reports it.</summary>
public sealed record MatchStatistics
{
    public int Assists { get; init; }
    public int ManOfTheMatch { get; init; }
    public int CleanSheets { get; init; }
    public int GoalsScored { get; init; }
    public int RedCards { get; init; }
    public int YellowCards { get; init; }

    /// <summary>None for who didn't play, or where the report has none.</summary>
    [JsonIgnore]
    public float? Rating { get; init; }
}
