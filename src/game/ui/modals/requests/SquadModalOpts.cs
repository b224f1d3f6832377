namespace Zavo;

/// <summary>Shows the user's cards; what a press on one does is the asker's matter.</summary>
public class SquadModalOpts : BaseModalEvent
{
    /// <summary>Lists only this type; <c>None</c> lists all.</summary>
    public CardConstants.PlayerCardType playerCardType = CardConstants.PlayerCardType.None;

    public List<int> excludedPlayersIDs = [];
    public readonly Action<Player, int> cardClickAction;

    /// <summary>The place that the card is for; -1 when it is for none.</summary>
    public int slotID = -1;

    /// <summary>For cards that are given away: those of the line-up come last, and else the weakest first.</summary>
    public bool startsWithWeakest;

    public bool remainOpenAfterCardClicked = true;
    public bool enableTopBarOnDestroy = true;

    public SquadModalOpts(Action<Player, int> cardClickAction)
    {
        ModalID = UIConstants.Modal.Squad;
        this.cardClickAction = cardClickAction;
    }
}
