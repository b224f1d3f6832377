/*
 * Requests the confirmation of a shiny exchange, carrying the card type and the caller's array of
 * players, kept by reference.
 */
namespace Zavo;

public sealed class ShinyExchangeConfirmOpts : BaseModalEvent
{
    public readonly CardConstants.PlayerCardType cardType;
    public readonly int[] playersList;

    public ShinyExchangeConfirmOpts(CardConstants.PlayerCardType cardType, int[] playersList)
    {
        ModalID = UIConstants.Modal.ShinyExchangeConfirm;
        this.cardType = cardType;
        this.playersList = playersList;
    }
}
