namespace Zavo;

/// <summary>What a footballer did in one match.</summary>
public sealed class PlayerStatsData
{
    public int Assists;

    /// <summary>1 for the man of the match.</summary>
    public int ManOfTheMatch;

    public int CleanSheets, GoalsScored, RedCards, YellowCards, InjuryLength, SuspensionLength;
}
