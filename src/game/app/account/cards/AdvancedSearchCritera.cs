namespace Zavo;

/// <summary>What a search through the user's cards looks for; 0 and empty mean any.</summary>
public sealed class AdvancedSearchCritera : EventBase
{
    /// <summary>Flags of <see cref="ME.Data.PlayerPosition"/>.</summary>
    public List<int> Positions = [];
    public bool AllPositionsSet;
    public int NationalityCode, LeagueCode;

    /// <summary>The lowest and the highest rating.</summary>
    public float[] RatingValues = [40, 99];
    public string PlayerName = "";

    /// <summary>The search opens with nothing filled in.</summary>
    public bool NoFilters;
    public bool SearchFirstXI;

    public AdvancedSearchCritera() => NoFilters = true;

    public AdvancedSearchCritera(string playerName) => PlayerName = playerName;

    public AdvancedSearchCritera(
        List<int> positions, bool allPositionsSet, int nationalityCode, int leagueCode, float[] ratingValues, bool searchFirstXI)
    {
        Positions = positions;
        AllPositionsSet = allPositionsSet;
        NationalityCode = nationalityCode;
        LeagueCode = leagueCode;
        RatingValues = ratingValues;
        SearchFirstXI = searchFirstXI;
    }
}
