/*
 * Asks for the advanced search dialog and brings the squad's players and the search criteria. The
 * list is held by reference, so later changes to it show here.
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
