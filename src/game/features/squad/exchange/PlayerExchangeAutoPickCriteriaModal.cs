using static Zavo.CardConstants;
using static Zavo.RatingSliderModal;

namespace Zavo;

/// <summary>Fills an exchange with the weakest cards that answer a description.</summary>
public sealed partial class PlayerExchangeAutoPickCriteriaModal : SearchCriteriaModal
{
    private readonly SortedSet<PlayerCardType> cardTypes = [];
    private PlayerExchangeRequirementsInfo requirements = new();

    private bool AnyCriteraEntered => cardTypes.Count > 0 || countryID != 0 || positionIds.Count > 0 || HasRange;

    public override void InitModal(BaseModalEvent opts)
    {
        var request = (PlayerExchangeAutoPickCriteriaModalOpts)opts;
        requirements = request.requirements;
        cardQualitySearch.SetActive(requirements.IsChallenge);
        Apply(request.AdvancedSearchCritera.NoFilters ? new AdvancedSearchCritera() : request.AdvancedSearchCritera);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SetModalTitle(Translation.GetText("zavo-autopick-criteria"));
    }

    private static (int Lowest, int Highest) BandOf(PlayerCardType type) => type switch
    {
        PlayerCardType.Silver => (SilverMinValue(), SilverMaxValue()),
        PlayerCardType.Green => (GreenMinValue(), GreenMaxValue()),
        PlayerCardType.Blue => (BlueMinValue(), BlueMaxValue()),
        PlayerCardType.Purple => (PurpleMinValue(), PurpleMaxValue()),
        _ => (GoldMinValue(), GoldMaxValue()),
    };

    /// <summary>The tabs follow the range.</summary>
    protected override void SetSliderCritera(RatingSliderCriteraSet set)
    {
        base.SetSliderCritera(set);
        if (!HasRange)
            return;
        cardTypes.Clear();
        cardTypes.UnionWith(
            tabs.Keys.Where(type => lowerPlayerRating <= BandOf(type).Highest && upperPlayerRating >= BandOf(type).Lowest));
        ShowCriteria();
    }

    /// <summary>The range follows the tabs.</summary>
    private void ToggleCardType(PlayerCardType type)
    {
        if (!cardTypes.Remove(type))
            cardTypes.Add(type);
        if (cardTypes.Count == 0)
            SetSliderManually(MinSliderVal, MaxSliderVal);
        else
            SetSliderManually(BandOf(cardTypes.Min).Lowest, BandOf(cardTypes.Max).Highest);
    }

    private void SetSliderManually(float min, float max)
    {
        (lowerPlayerRating, upperPlayerRating) = (min, max);
        ShowCriteria();
    }

    protected override void ShowCriteria()
    {
        string add = Translation.GetText("zavo-add");
        ratingButton.Text = HasRange ? $"{lowerPlayerRating} - {upperPlayerRating}" : add;
        nationalityButton.Text = countryID == 0 ? add : StaticData.GetNationality(countryID);
        positionButton.Text = positionIds.Count == 0 ? add
            : allPositionsSelected ? Translation.GetText("all")
            : string.Concat(positionIds.Select(static mask =>
                Helpers.getFormationPositionNameByString(Helpers.GetPlayerPositionString((PlayerPosition)mask)) + " "));
        foreach ((PlayerCardType type, Button tab) in tabs)
            tab.IsChosen = cardTypes.Contains(type);
        searchButton.SetActive(AnyCriteraEntered || !requirements.IsChallenge);
        resetButton.SetActive(AnyCriteraEntered);
    }

    private List<Player> SearchByCriteria() =>
    [
        .. (from card in Account.Players.Values
            let person = card.PlayerData
            where positionIds.Count == 0 || positionIds.Contains(person.Position)
            where countryID == 0 || person.CountryDataID == countryID
            where cardTypes.Count == 0 || cardTypes.Contains(card.CardType)
            where requirements.IsChallenge || card.CardType == requirements.requiredPlayerCard
            where IsInRange(person.AdjustedRating)
            orderby person.AdjustedRating
            select card).Take(ExchangeCardsRequiredAmount),
    ];

    private void AutoPick()
    {
        if (!AnyCriteraEntered && requirements.IsChallenge)
        {
            ResetCriteria();
            CloseModalSafely();
            return;
        }

        List<Player> found = SearchByCriteria();
        if (found.Count == 0)
        {
            UIController.Instance.ShowToast(Translation.GetText("zavo-no-results"));
            return;
        }

        Events.Emit(
            new AdvancedSearchCritera(positionIds, allPositionsSelected, countryID, 0,
                [lowerPlayerRating, upperPlayerRating], false));
        Events.Emit(new OnPlayerExchangeAutoPick(found));
        CloseModalSafely();
    }

    private void ResetCriteria()
    {
        cardTypes.Clear();
        Apply(new AdvancedSearchCritera());
    }
}
