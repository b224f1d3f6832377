using static Zavo.RatingSliderModal;

namespace Zavo;

/// <summary>A dialog that describes cards by position, nationality and rating, each chosen in a dialog of its own.</summary>
public abstract class SearchCriteriaModal : BaseModalUI
{
    protected List<int> positionIds = [];
    protected bool allPositionsSelected;
    protected int countryID;
    protected float lowerPlayerRating = MinSliderVal, upperPlayerRating = MaxSliderVal;

    protected bool HasRange => lowerPlayerRating != MinSliderVal || upperPlayerRating != MaxSliderVal;

    /// <summary>Who is rated below the lowest mark of the slider belongs to it.</summary>
    protected bool IsInRange(int rating) =>
        (lowerPlayerRating <= rating || lowerPlayerRating == MinSliderVal) && rating <= upperPlayerRating;

    /// <summary>It is switched off behind its own pickers, so it listens for as long as it lives.</summary>
    protected override void OnCreated()
    {
        base.OnCreated();
        Hear<RatingSliderCriteraSet>(SetSliderCritera);
        Hear<SearchPositionCriteraSet>(SetPositionCritera);
        Hear<SearchCountryCriteraSet>(SetCountryCritera);
    }

    protected abstract void ShowCriteria();

    protected virtual void Apply(AdvancedSearchCritera criteria)
    {
        SetSliderCritera(new RatingSliderCriteraSet(criteria.RatingValues[0], criteria.RatingValues[1]));
        SetPositionCritera(new SearchPositionCriteraSet(criteria.Positions, criteria.AllPositionsSet));
        SetCountryCritera(new SearchCountryCriteraSet(criteria.NationalityCode));
    }

    protected virtual void SetSliderCritera(RatingSliderCriteraSet set)
    {
        (lowerPlayerRating, upperPlayerRating) = (set.LowerSliderVal, set.UpperSliderVal);
        ShowCriteria();
    }

    private void SetPositionCritera(SearchPositionCriteraSet set)
    {
        (positionIds, allPositionsSelected) = ([.. set.PositionCritera], set.AllPositionsSelected);
        ShowCriteria();
    }

    private void SetCountryCritera(SearchCountryCriteraSet set)
    {
        countryID = set.CountryCode;
        ShowCriteria();
    }
}
