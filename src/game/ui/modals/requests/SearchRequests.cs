/*
 * Carries the requests for the player search dialogs: advanced search, exchange auto-pick
 * criteria, positions, rating sliders and filter lists. Each constructor sets the ModalID and
 * keeps what it is given. FilterSelectModalOpts differs in two ways: its caller names the dialog,
 * and its entries come afterwards through SetFilterData, so that call belongs before anything
 * reads DataIDs.
 */
namespace Zavo;

public sealed class AdvancedSearchModalOpts : BaseModalEvent
{
    public readonly List<Player> SquadPlayers;
    public readonly AdvancedSearchCritera AdvancedSearchCritera;

    public AdvancedSearchModalOpts(List<Player> squadPlayers, AdvancedSearchCritera advancedSearchCritera)
    {
        ModalID = UIConstants.Modal.AdvancedSearch;
        SquadPlayers = squadPlayers;
        AdvancedSearchCritera = advancedSearchCritera;
    }
}

public sealed class PlayerExchangeAutoPickCriteriaModalOpts : BaseModalEvent
{
    public readonly List<Player> SquadPlayers;
    public readonly AdvancedSearchCritera AdvancedSearchCritera;
    public readonly PlayerExchangeRequirementsInfo requirements;

    public PlayerExchangeAutoPickCriteriaModalOpts(
        List<Player> squadPlayers, AdvancedSearchCritera advancedSearchCritera, PlayerExchangeRequirementsInfo requirements)
    {
        ModalID = UIConstants.Modal.PlayerExchangeAutoPickCriteria;
        SquadPlayers = squadPlayers;
        AdvancedSearchCritera = advancedSearchCritera;
        this.requirements = requirements;
    }
}

public sealed class SearchPlayerPosModalOpts : BaseModalEvent
{
    public readonly List<int> PositionFilters;

    /// <summary>
    /// The list is kept, not copied, so a change to its contents is seen by both sides.
    /// </summary>
    public SearchPlayerPosModalOpts(List<int> positionFilters)
    {
        ModalID = UIConstants.Modal.PlayerPositionSearch;
        PositionFilters = positionFilters;
    }
}

public sealed class RatingSliderModalOpts : BaseModalEvent
{
    public readonly float FirstSliderValue;
    public readonly float SecondSliderValue;

    public RatingSliderModalOpts(float firstSliderValue, float secondSliderValue)
    {
        ModalID = UIConstants.Modal.RatingSlider;
        FirstSliderValue = firstSliderValue;
        SecondSliderValue = secondSliderValue;
    }
}

/// <summary>Opens one of the lists of which one entry is chosen: countries or languages.</summary>
public sealed class FilterSelectModalOpts : BaseModalEvent
{
    /// <summary>Chosen when the list opens; 0 for none.</summary>
    public readonly int SelectedFilter;

    /// <summary>
    /// The id is a parameter because one type serves several lists.
    /// </summary>
    public FilterSelectModalOpts(UIConstants.Modal modalID, int selectedFilter)
    {
        ModalID = modalID;
        SelectedFilter = selectedFilter;
    }

    /// <summary>
    /// Empty, not null, until SetFilterData runs, so it can be enumerated at once.
    /// </summary>
    public List<int> DataIDs { get; private set; } = [];

    /// <summary>
    /// Replaces the whole list; a second call drops the ids of the first.
    /// </summary>
    public void SetFilterData(List<int> dataIDs) => DataIDs = dataIDs;
}
