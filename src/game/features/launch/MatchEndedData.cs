namespace Zavo;

/// <summary>How a match ended that the user did not see to its end.</summary>
public sealed class MatchEndedData
{
    public const string Failed = "FAILED";

    public string? MatchStatus;
    public ResultData? Rewards;
    public bool isHome;
    public int homeScore, awayScore;
}
