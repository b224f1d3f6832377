namespace Zavo;

public sealed class AdvancedSearchEvent(Action<List<Player>> reorder, Action<List<Player>> reset) : EventBase
{
    public readonly Action<List<Player>> OnCardReorder = reorder, OnCardReset = reset;
}

/// <summary>A card type was pressed in the squad's filters.</summary>
public sealed class SquadFilterApplied(CardConstants.PlayerCardType cardType = CardConstants.PlayerCardType.None) : BaseModalEvent
{
    public readonly CardConstants.PlayerCardType cardType = cardType;
}

/// <summary>A search through the squad found these cards.</summary>
public sealed class OnSquadPageCardsFiltered(List<Player> searchedPlayers) : EventBase
{
    public readonly List<Player> SearchedPlayers = searchedPlayers;
}

public sealed class RatingSliderCriteraSet(float lower, float upper) : EventBase
{
    public readonly float UpperSliderVal = upper;
    public readonly float LowerSliderVal = lower;
}

public sealed class SearchCountryCriteraSet(int countryCode) : EventBase
{
    /// <summary>0 for any.</summary>
    public readonly int CountryCode = countryCode;
}

public sealed class SearchLeagueCriteraSet(int leagueCode) : EventBase
{
    /// <summary>0 for any.</summary>
    public readonly int LeagueCode = leagueCode;
}

public sealed class SearchPositionCriteraSet(List<int> positions, bool allPositionsSelected) : EventBase
{
    public readonly List<int> PositionCritera = positions;
    public readonly bool AllPositionsSelected = allPositionsSelected;
}
