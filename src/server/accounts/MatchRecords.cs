namespace Server;

/// <summary>A match under way: the opponent and the own line-up at its start.</summary>
public sealed record OpenMatch(int Club, int[] LineUp)
{
    /// <summary>The club of another player; none when <see cref="Club"/> says who it is.</summary>
    public string? OpponentName { get; init; }

    /// <summary>In milliseconds, as the server's clock said then.</summary>
    public long Begun { get; init; }
}

/// <summary>The last result and the answer it got, for when it is sent again.</summary>
public sealed record BookedMatch(string Fingerprint, string Reply);

public enum MatchOutcome { Win, Lose, Draw }

public sealed class PastFixture
{
    public string OpponentName { get; set; } = "";
    public MatchOutcome Result { get; set; }
    public int GoalsScored { get; set; }
    public int GoalsConceded { get; set; }
    public int Division { get; set; }
}
