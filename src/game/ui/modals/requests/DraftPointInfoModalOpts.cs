/*
 * Asks for the dialog explaining draft points, with no data.
 */
namespace Zavo;

public sealed class DraftPointInfoModalOpts : BaseModalEvent
{
    public DraftPointInfoModalOpts() => ModalID = UIConstants.Modal.DraftPointInfo;
}
