/*
 * Keeps the chosen positions and shows them on the pitch and in the list. Every change goes
 * through Choose, which replaces the selection and redraws all that depends on it; OnConfirm emits
 * the result and closes.
 */
namespace Zavo;

/// <summary>The ten positions on a pitch; any number of them can be chosen.</summary>
public sealed partial class PlayerPositionSearchModal : BaseModalUI
{
    private static readonly List<int> playerPositions = FormationData.FormationPositionList;

    /// <summary>In the order in which they were chosen.</summary>
    private List<int> positionsSelected = [];

    /// <summary>
    /// Comparing counts is enough as long as the selection holds only known positions, each once.
    /// </summary>
    private bool allSelected => positionsSelected.Count == playerPositions.Count;

    public override void InitModal(BaseModalEvent opts)
    {
        SetModalTitle(Translation.GetText("zavo-select-position"));
        Choose(((SearchPlayerPosModalOpts)opts).PositionFilters);
    }

    private void OnPositonButtonSelected(int mask) =>
        Choose(positionsSelected.Contains(mask) ? positionsSelected.Except([mask]) : positionsSelected.Append(mask));

    private void OnSelectAll() => Choose(playerPositions);

    private void OnClearAll() => Choose([]);

    /// <summary>
    /// Copies the masks into a new list, so neither the caller's list nor the shared
    /// playerPositions is altered by later choices.
    /// </summary>
    private void Choose(IEnumerable<int> masks)
    {
        positionsSelected = [.. masks];
        foreach ((int index, int mask) in playerPositions.Index())
        {
            bool isChosen = positionsSelected.Contains(mask);
            playerPositionButtons[index].Kind = isChosen ? ButtonKind.Main : ButtonKind.Plain;
            selectedList.Children[index].SetActive(isChosen);
        }
        selectAllBtn.Text = Translation.GetText(allSelected ? "zavo-clear-all" : "zavo-select-all");
        // The same button selects or clears all, so its action has to change along with its text.
        selectAllBtn.Clicked = allSelected ? OnClearAll : OnSelectAll;
    }

    private void OnConfirm()
    {
        Events.Emit(new SearchPositionCriteraSet(positionsSelected, allSelected));
        CloseModalSafely();
    }
}
