namespace Zavo;

public sealed class SearchLeagueCriteraSet(int leagueCode) : EventBase
{
    /// <summary>0 for any.</summary>
    public readonly int LeagueCode = leagueCode;
}
