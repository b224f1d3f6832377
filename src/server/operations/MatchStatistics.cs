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

    public float Rating => Math.Clamp(
        6.5f + 0.8f * GoalsScored + 0.5f * Assists + 0.3f * CleanSheets + ManOfTheMatch - 0.3f * YellowCards - 1.5f * RedCards,
        3, 10);
}
