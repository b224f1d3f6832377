/*
 * Requests the auto-pick criteria dialog of the player exchange, carrying squad players, search
 * criteria and exchange requirements. The list is held by reference, so later changes to its
 * contents show here too.
 */
namespace Zavo;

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
