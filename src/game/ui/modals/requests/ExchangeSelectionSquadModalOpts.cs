/*
 * Prepares the squad dialog for one exchange slot, with a card type and players to leave out.
 */
namespace Zavo;

/// <summary>Picks a card to hand in for an exchange.</summary>
public sealed class ExchangeSelectionSquadModalOpts : SquadModalOpts
{
    public ExchangeSelectionSquadModalOpts(
        Action<Player, int> cardClickAction, int slotID, CardConstants.PlayerCardType playerCardType,
        List<int> excludedPlayersIDs)
        : base(cardClickAction)
    {
        this.slotID = slotID;
        this.playerCardType = playerCardType;
        this.excludedPlayersIDs = excludedPlayersIDs;
        // Set once the base constructor is done, so these values replace any it gave.
        startsWithWeakest = true;
        remainOpenAfterCardClicked = false;
        enableTopBarOnDestroy = false;
    }
}
