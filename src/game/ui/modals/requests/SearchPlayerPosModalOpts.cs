/*
 * Requests the player position search dialog, holding the caller's own list of filters, not a
 * copy.
 */
namespace Zavo;

public sealed class SearchPlayerPosModalOpts : BaseModalEvent
{
    public readonly List<int> PositionFilters;

    public SearchPlayerPosModalOpts(List<int> positionFilters)
    {
        ModalID = UIConstants.Modal.PlayerPositionSearch;
        PositionFilters = positionFilters;
    }
}
