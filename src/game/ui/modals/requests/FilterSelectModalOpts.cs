namespace Zavo;

/// <summary>Opens one of the lists of which one entry is chosen: countries or languages.</summary>
public sealed class FilterSelectModalOpts : BaseModalEvent
{
    /// <summary>Chosen when the list opens; 0 for none.</summary>
    public readonly int SelectedFilter;

    public FilterSelectModalOpts(UIConstants.Modal modalID, int selectedFilter)
    {
        ModalID = modalID;
        SelectedFilter = selectedFilter;
    }

    public List<int> DataIDs { get; private set; } = [];

    public void SetFilterData(List<int> dataIDs) => DataIDs = dataIDs;
}
