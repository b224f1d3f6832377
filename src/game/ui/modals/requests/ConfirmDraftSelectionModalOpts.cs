/*
 * Asks for the dialog that confirms a draft, bringing the chosen players with a number for each
 * and whether this is the first draft.
 */
namespace Zavo;

public sealed class ConfirmDraftSelectionModalOpts : BaseModalEvent
{
    public readonly Dictionary<PlayerData, int> PlayersToConfirm;
    public readonly bool isFirstTimeDraft;

    public ConfirmDraftSelectionModalOpts(Dictionary<PlayerData, int> playersToConfirm, bool isFirstTimeDraft)
    {
        ModalID = UIConstants.Modal.ConfirmDraftSelection;
        PlayersToConfirm = playersToConfirm;
        this.isFirstTimeDraft = isFirstTimeDraft;
    }
}
