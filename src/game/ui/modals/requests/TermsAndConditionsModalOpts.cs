/*
 * Asks for the terms and conditions by ModalID alone, without further data.
 */
namespace Zavo;

public sealed class TermsAndConditionsModalOpts : BaseModalEvent
{
    public TermsAndConditionsModalOpts() => ModalID = UIConstants.Modal.TermsAndConditions;
}
