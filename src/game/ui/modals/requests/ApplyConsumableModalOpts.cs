/*
 * Asks for the dialog that applies a consumable and tells it which player ID was clicked.
 */
namespace Zavo;

public sealed class ApplyConsumableModalOpts : BaseModalEvent
{
    public readonly int PlayerIDClicked;

    public ApplyConsumableModalOpts(int playerIDClicked)
    {
        ModalID = UIConstants.Modal.ApplyConsumable;
        PlayerIDClicked = playerIDClicked;
    }
}
