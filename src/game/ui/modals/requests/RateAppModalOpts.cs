/*
 * Requests the app rating dialog, with no data besides the ModalID.
 */
namespace Zavo;

public sealed class RateAppModalOpts : BaseModalEvent
{
    public RateAppModalOpts() => ModalID = UIConstants.Modal.RateApp;
}
