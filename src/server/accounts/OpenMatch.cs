namespace Server;

/// <summary>A match under way: the opponent and the own line-up at its start.</summary>
public sealed record OpenMatch(int Club, int[] LineUp)
{
    /// <summary>The club of another player; none when <see cref="Club"/> says who it is.</summary>
    public string? OpponentName { get; init; }

    /// <summary>In milliseconds, as the server's clock said then.</summary>
    public long Begun { get; init; }
}
