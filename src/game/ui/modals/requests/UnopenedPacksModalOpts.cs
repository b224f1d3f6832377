/*
 * Asks for the dialog on unopened packs by ModalID alone.
 */
namespace Zavo;

public sealed class UnopenedPacksModalOpts : BaseModalEvent
{
    public UnopenedPacksModalOpts() => ModalID = UIConstants.Modal.UnopenedPacks;
}
