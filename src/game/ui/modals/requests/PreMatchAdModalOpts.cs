/*
 * Requests the pre-match ad dialog; it sets only the ModalID.
 */
namespace Zavo;

public sealed class PreMatchAdModalOpts : BaseModalEvent
{
    public PreMatchAdModalOpts() => ModalID = UIConstants.Modal.PreMatchAd;
}
