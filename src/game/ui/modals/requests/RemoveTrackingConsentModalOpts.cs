/*
 * Requests the dialog for removing tracking consent; it carries only the ModalID.
 */
namespace Zavo;

public sealed class RemoveTrackingConsentModalOpts : BaseModalEvent
{
    public RemoveTrackingConsentModalOpts() => ModalID = UIConstants.Modal.RemoveTrackingConsent;
}
