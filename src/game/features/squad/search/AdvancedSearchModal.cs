/*
 * Holds the state and the logic of the advanced squad search. InitModal takes the squad and the
 * earlier criteria, the pickers are opened by events, and ShowCriteria mirrors the state on the
 * buttons. PerformSearch chooses between a search by criteria, by name or by both, and Answer
 * sends out the matches and closes the modal, or keeps it open when there are none.
 */
namespace Zavo;

/// <summary>Narrows a list of cards down by name, position, nationality, rating and a place in the eleven.</summary>
public sealed partial class AdvancedSearchModal : SearchCriteriaModal
{
    /// <summary>
    /// Both are set by InitModal. The eleven is read once at that point, and SearchByCriteria
    /// compares against that list.
    /// </summary>
    private List<Player> squadPlayers = [], firstXI = [];
    private bool searchFirstXI;

    /// <summary>0 for any. No picker sets it.</summary>
    public int leagueID { get; set; }

    /// <summary>
    /// Blanks alone do not count as a name to search for, though they are enough to show the reset
    /// button.
    /// </summary>
    private bool IsNameEntered => !string.IsNullOrWhiteSpace(nameField.Value);

    public override void InitModal(BaseModalEvent opts)
    {
        var request = (AdvancedSearchModalOpts)opts;
        squadPlayers = request.SquadPlayers;
        firstXI = Account.GetTacticsPlayersOnPitch();
        Apply(request.AdvancedSearchCritera);
    }

    /// <summary>
    /// Leaves the name out, so that PerformSearch can tell a search by name alone from one with
    /// criteria.
    /// </summary>
    public bool AnyCriteraEntered() =>
        countryID != 0 || leagueID != 0 || positionIds.Count > 0 || HasRange || searchFirstXI;

    /// <summary>
    /// A card must pass every criterion, and one that is not set lets all through. Positions are
    /// bit masks, and one shared bit with any chosen mask is enough: a player with position 6
    /// passes mask 4, since 6 &amp; 4 is 4, but not mask 8. The order of the cards is kept.
    /// </summary>
    public List<Player> SearchByCriteria(List<Player> players) =>
    [
        .. from card in players
           let person = card.PlayerData
           where positionIds.Count == 0 || positionIds.Any(mask => (person.Position & mask) != 0)
           where countryID == 0 || person.CountryDataID == countryID
           where leagueID == 0 || person.LeagueID == leagueID
           where !searchFirstXI || firstXI.Contains(card)
           where IsInRange(person.AdjustedRating)
           select card,
    ];

    /// <summary>
    /// The term and the names go through the same conversion before they are compared. Surname and
    /// forename are tested apart, so the term has to lie within one of them.
    /// </summary>
    public static List<Player> SearchByName(List<Player> players, string text)
    {
        string term = Plain(text);
        return players.FindAll(
            card => Plain(card.PlayerData.Surname).Contains(term) || Plain(card.PlayerData.Forename).Contains(term));

        static string Plain(string name) => Helpers.GetSearchedText(name);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SetModalTitle(Translation.GetText("zavo-advanced-search"));
    }

    /// <summary>
    /// Sets the two criteria that this class keeps itself and leaves the rest to the base class. It
    /// serves both to restore an earlier search and, with default criteria, to reset.
    /// </summary>
    protected override void Apply(AdvancedSearchCritera criteria)
    {
        (nameField.Value, searchFirstXI) = (criteria.PlayerName, criteria.SearchFirstXI);
        base.Apply(criteria);
    }

    private void ToggleFirstXI()
    {
        searchFirstXI = !searchFirstXI;
        ShowCriteria();
    }

    protected override void ShowCriteria()
    {
        // No position reads as an invitation to add one and a full set as "any"; otherwise the
        // short names are joined by blanks.
        positionButton.Text = positionIds.Count == 0 ? Translation.GetText("zavo-add")
            : allPositionsSelected ? Translation.GetText("any")
            : string.Join(' ', positionIds.Select(static mask => Helpers.GetPlayerPosString((PlayerPosition)mask)));
        nationalityButton.Text = countryID == 0
            ? Translation.GetText("zavo-add")
            : StaticData.GetNationality(countryID);
        // The bounds are shown even when they do not narrow anything; only the chosen mark depends
        // on HasRange.
        ratingButton.Text = $"{lowerPlayerRating} - {upperPlayerRating}";
        firstXIButton.Text = Translation.GetText(searchFirstXI ? "on" : "off");
        positionButton.IsChosen = positionIds.Count > 0;
        nationalityButton.IsChosen = countryID != 0;
        ratingButton.IsChosen = HasRange;
        firstXIButton.IsChosen = searchFirstXI;
        resetButton.SetActive(AnyCriteraEntered() || nameField.Value.Length > 0);
    }

    /// <summary>
    /// With both a name and criteria, the criteria are applied first and the name is looked for
    /// among what is left: if 25 players come down to 6, only those 6 are searched by name.
    /// </summary>
    private void PerformSearch()
    {
        if (AnyCriteraEntered() && IsNameEntered)
            PerformQuickSearch(SearchByCriteria(squadPlayers));
        else if (AnyCriteraEntered())
            Answer(
                SearchByCriteria(squadPlayers),
                new AdvancedSearchCritera(
                    positionIds, allPositionsSelected, countryID, leagueID, [lowerPlayerRating, upperPlayerRating],
                    searchFirstXI));
        else if (IsNameEntered)
            PerformQuickSearch(squadPlayers);
        else
        {
            UIController.Instance.ShowToast(Translation.GetText("zavo-no-search-criteria"));
            // With nothing entered the whole squad is sent back, and the modal stays open.
            Events.Emit(new OnSquadPageCardReset(squadPlayers));
        }
    }

    private void PerformQuickSearch(List<Player> players)
    {
        // The name is trimmed for the comparison, while the criteria sent along keep it as typed.
        if (IsNameEntered)
            Answer(SearchByName(players, nameField.Value.Trim()), new AdvancedSearchCritera(nameField.Value));
        else
            UIController.Instance.ShowToast(Translation.GetText("zavo-no-search-criteria"));
    }

    /// <summary>A search that finds nobody stays open, to be loosened.</summary>
    private void Answer(List<Player> matches, AdvancedSearchCritera criteria)
    {
        if (matches.Count == 0)
        {
            UIController.Instance.ShowToast(Translation.GetText("zavo-no-results"));
            return;
        }
        Events.Emit(criteria);
        Events.Emit(new OnSquadPageCardsFiltered(matches));
        CloseModalSafely();
    }

    private void ResetSearch()
    {
        if (AnyCriteraEntered() || nameField.Value.Length > 0)
            ResetCritera();
    }

    private void ResetCritera()
    {
        Apply(new AdvancedSearchCritera());
        Events.Emit(new OnSquadPageCardReset(squadPlayers));
    }

    /// <summary>
    /// The picker works on its own copy of the positions, so this list stays as it is while the
    /// user tries out choices.
    /// </summary>
    private void ShowPositionSelectModal() => Events.Emit(new SearchPlayerPosModalOpts(positionIds));

    private void ShowCountrySelectModal() => Events.Emit(new FilterSelectModalOpts(UIConstants.Modal.CountrySelect, countryID));

    private void ShowRatingSliderModal() => Events.Emit(new RatingSliderModalOpts(lowerPlayerRating, upperPlayerRating));
}
